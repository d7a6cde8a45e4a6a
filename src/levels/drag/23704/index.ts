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
  // Both sit as their own notes want it, and in the way of somebody else's.
  sits: { 1: [4], 10: [11] },
  touchMoveOffset: 0,
  deductTime: 0,
  loveTotalNum: 3,
  losing: [show('toilet', 0.2), bump('toilet')],
  closing: [effect('brake'), cutTo('bend')],
  // One seat has a number, and it is not in the first notes; from there all the others follow.
  notes: [
    ['双胞胎坐同一排，隔着走道吵', 6, 7],
    ['敲鼓的挨着爱唱歌的，两个吵凑一个', 10],
    ['爱唱歌的坐蜗牛后面，蜗牛不捂耳朵', 9],
    ['话最多的挨着睡着的，他不还嘴', 3],
    ['蜗牛坐晕车的正后面，它开得稳', 5],
    ['望远镜替睡着的看路，坐他后面', 8],
    ['睡着的要第一排靠窗，头有地方搁', 4],
    ['晕车的坐1号，手边得有塑料袋', 1, 2],
    ['带球的跟敲鼓的隔着走道，球好滚', 11],
    ['画画的要靠窗，还挨着带球的', 12],
    ['带榴莲的坐最后一排，全班举手通过', 13],
    ['鼻子夹住的，才肯挨着榴莲', 14],
  ],
} satisfies HeartOptions;
