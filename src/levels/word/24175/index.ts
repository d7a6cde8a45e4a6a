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

/** What the radio has sent comes to stand on the window sill, then on the radio itself. */
const place = (count: number) => spot(600 + ((count - 1) % 5) * 76, count > 5 ? 375 : 271);

/** A radio that has learnt all stations at once speaks of nothing but this room, and sends what it speaks of. */
export default {
  ...numberedPairs(10),
  rows: 5,
  found: (line, count) => {
    const [x, y] = place(count);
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
