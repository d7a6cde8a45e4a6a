import type { WordSwapOptions } from '../../../common/word/index.ts';

/** One cup takes away one small thing, if the label is whole. */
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
} satisfies WordSwapOptions;
