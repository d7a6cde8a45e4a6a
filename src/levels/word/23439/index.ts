import { cutTo, hide, land, pause, show, type WordSwapOptions, wear } from '../../../common/word/index.ts';

/** She tastes whatever she has sold: the better the cups are labelled, the less she knows. */
const FACES: Readonly<Record<number, number>> = { 4: 1, 8: 2, 12: 3, 15: 4 };
/** Who carries all of it, and is the happier the less there is. */
const RELIEVED: Readonly<Record<number, readonly [who: string, look: number]>> = {
  2: ['loaded', 1],
  4: ['loaded', 2],
  6: ['loaded', 3],
  8: ['loaded', 4],
  12: ['dozing', 1],
  14: ['dozing', 2],
};

/**
 * One cup takes away one small thing, if the label is whole. Most halves fit several others, and who stands before
 * the stall tells which: he carries all that it is about, and leaves it here. Nine cups for him, then the next ones come.
 */
export default {
  rows: 3,
  names: [
    ['喊错', '老师'],
    ['忘写', '名字'],
    ['发错', '红包'],
    ['忘带', '作业'],
    ['没回', '消息'],
    ['弄坏', '钥匙'],
    ['半夜', '蚊子'],
    ['弄湿', '袜子'],
    ['剪坏', '刘海'],
    ['坐反', '末班车'],
    ['不想', '起床'],
    ['错过', '早会'],
    ['烧糊', '锅底'],
    ['说漏', '嘴'],
    ['全都', '记得'],
  ],
  found: (name, count) => [
    land(`cup${name}`),
    hide(`worry${name}`, 0.3),
    ...(RELIEVED[count] ? [wear(RELIEVED[count][0], 'head', RELIEVED[count][1])] : []),
    ...(FACES[count] ? [wear('meng', 'head', FACES[count])] : []),
    ...(count === 9
      ? [
          pause(0.4),
          hide('loaded', 0.3),
          show(['dozing', 'regular', ...[10, 11, 12, 13, 14, 15].map((i) => `worry${i}`)], 0.3),
        ]
      : []),
    ...(count === 15 ? [wear('regular', 'head', 1), pause(0.9), cutTo('again')] : []),
  ],
} satisfies WordSwapOptions;
