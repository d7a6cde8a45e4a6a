import { type Solution, wait } from '../../../common/contract.ts';
import { lineSolution } from '../../../common/machine/line/lineSolution.ts';

/** A line that lies in the corner protects nobody. */
export default {
  win: lineSolution(3, 6),
  lose: [
    [
      {
        do: 'path',
        on: 'draw',
        through: [
          [-340, -120],
          [-280, -120],
        ],
      },
      wait(13),
    ],
  ],
} satisfies Solution;
