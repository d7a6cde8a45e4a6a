import type { HeartOptions } from '../../../common/drag/index.ts';

/** Twelve notes for fourteen children and a snail. */
export default {
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  loveTotalNum: 3,
  notes: [
    ['晕车的坐1号靠窗，旁边是拿塑料袋的', 1, 2],
    ['话最多的坐3号，挨着4号睡着的', 3, 4],
    ['蜗牛要看风景，坐5号靠窗', 5],
    ['双胞胎隔着走道吵，6号和7号', 6, 7],
    ['带望远镜的坐8号，替大家看路', 8],
    ['爱唱歌的坐9号，窗外没人投诉', 9],
    ['敲鼓的给他伴奏，坐旁边', 10],
    ['带球的11号，球好往走道滚', 11],
    ['画画的躲着球，坐12号靠窗', 12],
    ['带榴莲糖的坐最后一排13号', 13],
    ['夹着鼻子的，只有他肯坐榴莲旁边', 14],
    ['蜗牛的后面就是唱歌的', 5, 9],
  ],
} satisfies HeartOptions;
