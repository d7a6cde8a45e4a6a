import { type Solution, wait } from '../../../common/contract.ts';
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

/** The lawn moves on with the bouquet; the dog takes it all the way back to the bride. */
const pauseAfter = (i: number): number => (texts.tips[i]?.id === '6' ? 2.6 : 1);

export default {
  win: stripSolution(texts).win.flatMap((move, i) => [move, wait(pauseAfter(i))]),
} satisfies Solution;
