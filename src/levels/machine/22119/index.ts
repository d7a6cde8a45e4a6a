import type { DrawRecallOptions } from '../../../common/machine/index.ts';

/** Twelve of these are gone; the first one is always a cat, for the notice has to walk. */
export default {
  words: {
    1: ['袜子', '裤子', '手套'],
    2: ['梯子', '锤子', '雨伞'],
    3: ['风筝', '气球', '帽子'],
    4: ['足球', '西瓜', '车轮'],
    5: ['胖猫', '睡猫', '馋猫'],
    6: ['锅', '勺子', '茶壶'],
    7: ['铅笔', '尺子', '眼镜'],
    8: ['自行车', '滑板', '小推车'],
    9: ['台灯', '闹钟', '杯子'],
    10: ['鱼', '香蕉', '蛋糕'],
    11: ['钥匙', '拖鞋', '信封'],
  },
  drawTime: 4,
  answerTime: 8,
  questions: ['q1', 'q2', 'q3', 'q4', 'q5'],
} satisfies DrawRecallOptions;
