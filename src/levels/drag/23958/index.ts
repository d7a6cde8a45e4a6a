import { bump, cutTo, effect, type HeartOptions, show } from '../../../common/drag/index.ts';

/** A seating plan like a treaty of peace: from 严丽 and the first question, each follows from a neighbour. */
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
  notes: [
    ['严丽端汤，坐1号，离厨房近', 1],
    ['爱问工资的坐2号，边剥花生边问', 2],
    ['假装听不清的，挨着问工资的', 3],
    ['催结婚的挨着听不清的，催了个空', 4],
    ['猫夹在催结婚的和爱劝菜的中间', 5, 6],
    ['爱劝菜的挨着饿了一天的，都高兴', 7],
    ['饿了一天的挨着鱼，再过去是吉他', 8, 9],
    ['两条红烧鱼中间，隔着吉他和睡着的', 10, 11],
    ['爱唱的和抱吉他的，中间隔着两位', 12],
    ['捂耳朵的孩子，偏偏挨着爱唱的', 13],
    ['何曼仪端果盘，替严丽挡着歌声', 14],
    ['严丽和何曼仪挨着坐，都在笑', 1, 14],
  ],
} satisfies HeartOptions;
