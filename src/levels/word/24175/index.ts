import {
  cutTo,
  effect,
  type LineMatchOptions,
  moveTo,
  numberedPairs,
  pause,
  shake,
  show,
  spot,
  wear,
} from '../../../common/word/index.ts';

/** Where on the bench things come to lie that the radio has sent. */
const BENCH = [940, 880, 820, 760, 700, 640, 580, 520, 460, 400];

/** A radio that has learnt all stations at once speaks of nothing but this room, and sends what it speaks of. */
export default {
  ...numberedPairs(10),
  rows: 5,
  found: (line, count) => {
    const [x, y] = spot(BENCH[count - 1] ?? 500, 678);
    return [
      shake('radio', 5),
      show(`end${line}`),
      effect('pop'),
      moveTo(`end${line}`, { x, y }, 0.4, 'backOut'),
      wear('grandpa', 'head', line === 10 ? 4 : count % 4),
      ...(count === 10 ? [pause(1.2), cutTo('rain')] : []),
    ];
  },
} satisfies LineMatchOptions;
