import { depends, drag, type Move, type Solution, tap } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const give = (...parcels: number[]): Move[] => parcels.map((n) => drag(`parcel${n}`, 'standPeople'));
/** The number is typed in one go; whoever has left the phone open closes it first. */
const call = depends((level) => [
  ...(level.find('phoneView')?.active ? [tap('phoneView', { at: [0, 560] })] : []),
  ...inTurn('phone', 'num1', 'num2', 'num2', 'num5', 'btnSearch', 'btnCall'),
]);
const served: Move[] = inTurn(call, ...give(1, 2, 3, 4), 'btnAskName', 'btnAskPhoneNumber', ...give(7, 8));

export default {
  win: [...served, ...inTurn('parcel6', 'expressWaybill', call, ...give(6))],
  lose: [inTurn(...give(2)), inTurn(...give(1, 2, 3, 4, 5))],
} satisfies Solution;
