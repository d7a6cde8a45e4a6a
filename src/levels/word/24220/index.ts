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

const four = (kind: string, from: number) => [0, 1, 2, 3].map((i) => `${kind}${from + i}`);
const SEEN = 1.4;

/**
 * Twelve whispers on three floors. The first four have answered, the next ones only read it, and the last are not at
 * home: there only what sticks in the door gives them away. At the end all stand behind her, a bowl at the ear.
 */
export default {
  ...numberedPairs(12),
  rows: 4,
  found: (whisper, count) =>
    whisper > 8
      ? [
          hide(`shut${whisper}`),
          show(`door${whisper}`),
          bump(`door${whisper}`),
          ...(count === 12 ? [pause(0.9), cutTo('supper')] : []),
        ]
      : [
          bump(`door${whisper}`),
          ...(count === 4 ? [pause(0.5), hide(four('door', 1), 0.2), show(four('door', 5), 0.3)] : []),
          ...(count === 8 ? [pause(0.5), hide(four('door', 5), 0.2), show(four('shut', 9), 0.3)] : []),
          // One sees what it was about before the door closes.
          ...(count % 4 ? [aside(pause(SEEN), hide(`door${whisper}`, 0.2))] : []),
        ],
} satisfies LineMatchOptions;
