import { drag, type Solution, wait } from '../../../common/contract.ts';
import { rankSolution } from '../../../common/drag/stripSolution.ts';
import level, { WAVES } from './index.ts';
import texts from './texts.ts';

/** When all in sight are there, the picture goes on by itself. */
export default {
  win: [
    ...WAVES.flatMap((wave) => {
      const tips = texts.tips.filter(({ id }) => wave.some((place) => id === `place${place}`));
      return [...rankSolution({ ...texts, tips }, level.groups, 'groups').win, wait(2)];
    }),
    wait(3),
    drag('master', 'chair'),
  ],
} satisfies Solution;
