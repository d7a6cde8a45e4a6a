import type { HeartOptions } from '../../../common/drag/index.ts';

/** A seating plan like a treaty of peace. */
export default {
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
  loveTotalNum: 3,
  notes: [
    ['严丽端汤，坐1号，离厨房近', 1],
    ['爱问工资的坐2号，端着花生', 2],
    ['假装听不清的，挨着问工资的', 3],
    ['催结婚的坐4号，旁边安排猫', 4, 5],
    ['爱劝菜的挨着猫，再过去是饿了一天的', 6, 7],
    ['两条红烧鱼要隔开：8号和11号', 8, 11],
    ['会伴奏的坐9号，抱着吉他', 9],
    ['喝多了茶睡着的，挡在吉他和鱼中间', 10],
    ['爱唱的坐12号，离吉他远一点', 12],
    ['捂耳朵的孩子，偏偏挨着爱唱的', 13],
    ['何曼仪端果盘，坐14号', 14],
    ['严丽和何曼仪挨着坐，都在笑', 1, 14],
  ],
} satisfies HeartOptions;
