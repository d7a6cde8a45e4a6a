import {
  aside,
  bump,
  cutTo,
  hide,
  type LineMatchOptions,
  numberedPairs,
  pause,
  show,
} from '../../../common/word/index.ts';

const SECOND = [7, 8, 9, 10, 11, 12].map((i) => `door${i}`);
const SEEN = 1.4;
const comes = (whisper: number) => [hide(`door${whisper}`, 0.2), show(`ear${whisper}`, 0.1), bump(`ear${whisper}`)];

/**
 * Twelve whispers; whoever has heard one comes from his door to the sofa's back. The second half of the house has read
 * what happens to those who answer. At the end all have brought a bowl.
 */
export default {
  ...numberedPairs(12),
  rows: 6,
  // One sees what it was about before the door closes.
  found: (whisper, count) => [
    bump(`door${whisper}`),
    ...(count % 6 ? [aside(pause(SEEN), ...comes(whisper))] : comes(whisper)),
    ...(count === 6 ? [show(SECOND, 0.5)] : []),
    ...(count === 12 ? [cutTo('supper')] : []),
  ],
} satisfies LineMatchOptions;
