import { bump, cutTo, effect, type HeartOptions, show } from '../../../common/drag/index.ts';

/** A seating plan like a treaty of peace: from 严丽, the lantern and the television, each follows from a neighbour. */
export default {
  runs: {
    2: [effect('crack')],
    5: [effect('cat')],
    6: [effect('eat')],
    9: [effect('sting')],
    10: [effect('snore')],
    12: [effect('ode')],
  },
  closing: [effect('laugh'), cutTo('party')],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  loveTotalNum: 3,
  losing: [effect('gasp'), show('wedding', 0.1), bump('wedding')],
  // Who wants to be near the kitchen, the guitar and the news.
  sits: { 1: [7], 9: [12], 14: [2] },
  notes: [
    ['严丽坐1号，正对面是一条鱼', 1],
    ['问工资的挨着严丽，坐灯笼那头', 2],
    ['催结婚的头顶就是灯笼', 4],
    ['假装听不清的，夹在他俩中间', 3],
    ['猫一边是催结婚的，一边是劝菜的', 5, 6],
    ['饿了一天的，夹在劝菜的和鱼中间', 7],
    ['两条鱼中间隔着两位，谁也不看谁', 8, 11],
    ['睡着的，不挨严丽对面那条鱼', 10],
    ['抱吉他的挨着睡着的，弹不醒', 9],
    ['爱唱的坐电视底下，当背景音乐', 12],
    ['捂耳朵的孩子，偏偏挨着爱唱的', 13],
    ['何曼仪在中间，替严丽挡着歌声', 14],
  ],
} satisfies HeartOptions;
