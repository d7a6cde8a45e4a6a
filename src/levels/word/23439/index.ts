import { cutTo, hide, land, pause, show, type WordSwapOptions, wear } from '../../../common/word/index.ts';

/** She tastes whatever she has sold: the better the cups are labelled, the less she knows. */
const FACES: Readonly<Record<number, number>> = { 4: 1, 8: 2, 12: 3, 15: 4 };

/** One cup takes away one small thing, if the label is whole. The queue on the bridge grows shorter. */
export default {
  names: [
    ['周一', '早会'],
    ['闹钟', '响过'],
    ['考试', '分数'],
    ['半夜', '噩梦'],
    ['喊错', '名字'],
    ['忘带', '钥匙'],
    ['踩湿', '袜子'],
    ['错过', '末班车'],
    ['说漏', '嘴'],
    ['烧糊', '锅底'],
    ['没回', '消息'],
    ['剪坏', '刘海'],
    ['摔碎', '花瓶'],
    ['走错', '教室'],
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
