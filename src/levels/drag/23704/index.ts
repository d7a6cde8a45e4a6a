import { bump, cutTo, effect, type HeartOptions, hide, show } from '../../../common/drag/index.ts';

/** What comes aboard with them. */
const HEARD: Readonly<Record<number, Parameters<typeof effect>[0]>> = {
  3: 'bustle',
  4: 'snore',
  5: 'pop',
  9: 'ode',
  10: 'drumroll',
  11: 'boing',
  12: 'write',
  13: 'gasp',
};

/** Twelve notes for fourteen children and a snail: one names a seat, the others follow from who sits there. */
export default {
  runs: Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => {
      const heard = HEARD[i + 1];
      return [i + 1, [hide(`nose${i + 1}`), ...(heard ? [effect(heard)] : [])]];
    }),
  ),
  touchMoveOffset: 0,
  deductTime: 0,
  loveTotalNum: 3,
  losing: [show('toilet', 0.2), bump('toilet')],
  closing: [effect('brake'), cutTo('bend')],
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
