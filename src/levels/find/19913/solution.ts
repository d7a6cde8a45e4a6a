import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].flatMap((id) => [
      seek(`goods${id}`, [seek('creditor', [drag(`goods${id}`, 'creditor')])]),
      wait(0.4),
    ]),
    wait(7),
    seek('glassBox'),
  ],
} satisfies Solution;
