import { drag, type Move, type Solution } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const give = (...parcels: number[]): Move[] => parcels.map((n) => drag(`parcel${n}`, 'standPeople'));
const served: Move[] = inTurn(...give(1, 2, 3, 4), 'btnAskName', 'btnAskPhoneNumber', ...give(7, 8));

export default {
  win: [
    ...served,
    ...inTurn('parcel6', 'expressWaybill', 'phone', 'num1', 'num2', 'num2', 'num5', 'btnSearch', 'btnCall', ...give(6)),
  ],
  lose: [inTurn(...give(2)), inTurn(...give(1, 2, 3, 4, 5))],
} satisfies Solution;
