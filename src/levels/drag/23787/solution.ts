import { drag, type Solution, wait } from '../../../common/contract.ts';
import { fetchAll } from '../../../common/drag/followSolution.ts';
import level, { WAVES } from './index.ts';

/** When all in sight are there, the picture goes on by itself. */
export default {
  win: [
    ...WAVES.flatMap((wave) => [
      ...fetchAll(
        wave.flatMap((place) => level.groups[place] ?? []),
        1,
      ),
      wait(2),
    ]),
    wait(3),
    drag('master', 'chair'),
  ],
} satisfies Solution;
