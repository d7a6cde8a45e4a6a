import { type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

const choose = (who: string): Move[] => [wait(7), tap(who)];
const luggage: Move[] = [
  ...seekAll(1, 2, 3, 4, 5, 6, 9, 10),
  seek('7_touchShowNode'),
  wait(0.4),
  tap('btnClick_paperShow'),
  wait(1.2),
  seek('8_touchShowNode'),
  wait(0.4),
  tap('btnClick_dayShow'),
];

export default { win: [...luggage, ...choose('clickGirl')] } satisfies Solution;
