import {
  bump,
  cutTo,
  effect,
  hide,
  type LineMatchOptions,
  moveTo,
  numberedPairs,
  pause,
  show,
  wear,
} from '../../../common/word/index.ts';

/** One stretch of his way to her for each call. */
const WAY = 30;
const START = 430 - 500;

/** What would not let him go, and so came along: a sheep, a duck, a lantern of the wedding. */
export const TAKEN: readonly number[] = [1, 3, 6];
const NOISES = Array.from({ length: 10 }, (_, i) => `noise${i + 1}`);

/** The noise behind his words tells where he is: it comes out of her telephone. */
export default {
  ...numberedPairs(10),
  rows: 5,
  picked: (call) => [
    hide(['promise', 'craves', ...NOISES.filter((noise) => noise !== `noise${call}`)]),
    show(`noise${call}`),
    bump(`noise${call}`),
  ],
  // Each time he has come a little further, past what has kept him; the tenth time it is true.
  found: (call, count) => [
    ...(TAKEN.includes(call) ? [show(`seen${call}`), bump(`seen${call}`)] : []),
    wear('doctor', 'head', count < 10 ? count % 4 : 4),
    moveTo('rider', { x: START + count * WAY }, 0.5),
    ...(count === 10 ? [effect('knock'), pause(0.7), effect('door'), cutTo('visit')] : []),
  ],
} satisfies LineMatchOptions;
