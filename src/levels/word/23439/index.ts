import { cutTo, hide, land, pause, show, type WordSwapOptions, wear } from '../../../common/word/index.ts';

/** She tastes whatever she has sold: the better the cups are labelled, the less she knows. */
const FACES: Readonly<Record<number, number>> = { 4: 1, 8: 2, 12: 3, 15: 4 };

/**
 * One cup takes away one small thing, if the label is whole. Most halves fit several others, so whoever is the hardest
 * to please comes first: only a key can be twisted off, which leaves the homework at home. The queue grows shorter.
 */
export default {
  rows: 3,
  names: [
    ['喊错', '老师'],
    ['坐反', '末班车'],
    ['说漏', '嘴'],
    ['忘写', '名字'],
    ['周一', '起床'],
    ['发错', '红包'],
    ['剪坏', '刘海'],
    ['忘带', '作业'],
    ['半夜', '蚊子'],
    ['没回', '消息'],
    ['踩湿', '袜子'],
    ['拧断', '钥匙'],
    ['错过', '早会'],
    ['烧糊', '锅底'],
    ['全都', '记得'],
  ],
  found: (name, count) => [
    land(`cup${name}`),
    show(`lost${name}`, 0.2),
    ...(count % 2 ? [] : [hide(`soul${count / 2}`, 0.4)]),
    ...(FACES[count] ? [wear('meng', 'head', FACES[count])] : []),
    ...(count === 15 ? [wear('regular', 'head', 1), pause(0.9), cutTo('again')] : []),
  ],
} satisfies WordSwapOptions;
