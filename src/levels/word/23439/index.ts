import { cutTo, hide, land, pause, show, type WordSwapOptions, wear } from '../../../common/word/index.ts';

/** She tastes whatever she has sold: the better the cups are labelled, the less she knows. */
const FACES: Readonly<Record<number, number>> = { 4: 1, 8: 2, 12: 3, 15: 4 };
const FIRST = ['boy', 'teacher', 'pupil', 'clerk', 'sleepless', 'wet'];
const SECOND = ['sailor', 'late', 'cook', 'regular'];

/** Who has come with it, and is happier without. */
const RELIEVED: Readonly<Record<number, readonly string[]>> = {
  1: ['boy', 'teacher'],
  2: ['pupil'],
  3: ['clerk'],
  4: ['boy'],
  5: ['sleepless'],
  6: ['clerk'],
  7: ['sleepless'],
  8: ['wet'],
  9: ['pupil'],
  10: ['sailor'],
  11: ['late'],
  12: ['late'],
  13: ['cook'],
  14: ['cook'],
};

/**
 * One cup takes away one small thing, if the label is whole. Most halves fit several others, and those who queue tell
 * which: each of them carries what it is about, and leaves it here. Nine are served, then the next ones come.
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
    ...(RELIEVED[name] ?? []).map((who) => wear(who, 'head')),
    ...(FACES[count] ? [wear('meng', 'head', FACES[count])] : []),
    ...(count === 9
      ? [
          pause(0.4),
          hide([...FIRST, 'waits'], 0.3),
          show([...SECOND, ...[10, 11, 12, 13, 14, 15].map((i) => `worry${i}`)], 0.3),
        ]
      : []),
    ...(count === 15 ? [wear('regular', 'head', 1), pause(0.9), cutTo('again')] : []),
  ],
} satisfies WordSwapOptions;
