import { bump, effect, type HeartOptions, moveTo, show, swap } from '../../../common/drag/index.ts';

/** Twelve notes for fourteen children and a snail: one names a seat, the others follow from who sits there. */
export default {
  runs: {
    3: [effect('bustle')],
    4: [effect('snore')],
    5: [effect('pop')],
    9: [effect('ode')],
    10: [effect('drumroll')],
    11: [effect('boing')],
    12: [effect('write')],
    13: [effect('gasp')],
  },
  touchMoveOffset: 0,
  deductTime: 0,
  loveTotalNum: 3,
  losing: [show('toilet', 0.2), bump('toilet')],
  closing: [
    effect('brake'),
    moveTo('map', { angle: -6 }, 0.35),
    swap('teacher', 'sick'),
    moveTo('map', { angle: 4 }, 0.4),
    moveTo('map', { angle: 0 }, 0.3),
  ],
  notes: [
    ['晕车的坐1号，旁边是拿塑料袋的', 1, 2],
    ['话最多的坐第一排，好跟司机聊天', 3],
    ['睡着的靠着窗，话最多的只好挨着他讲', 4],
    ['蜗牛坐晕车的正后面，它开得稳', 5],
    ['双胞胎坐同一排，隔着走道吵', 6, 7],
    ['带望远镜的坐睡着的后面，替他看路', 8],
    ['爱唱歌的坐蜗牛后面，蜗牛不捂耳朵', 9],
    ['敲鼓的挨着唱歌的，好追着她敲', 10],
    ['带球的跟敲鼓的隔着走道，球好滚', 11],
    ['画画的躲到窗边，还是挨着带球的', 12],
    ['榴莲糖坐最后一排，大家举手通过的', 13],
    ['只有夹着鼻子的，肯挨着榴莲糖', 14],
  ],
} satisfies HeartOptions;
