import type { LevelTexts } from '../../../common/contract.ts';
import { inRows } from '../../../common/drag/inRows.ts';

/** What each couple has between them, in rows of four. */
const COUPLES = [
  '伞和伞套',
  '一双手套',
  '帽子和帽盒',
  '眼镜和镜布',
  '琴和弓',
  '茶杯和盖',
  '钥匙和锁',
  '两截围巾',
  '皮鞋和鞋拔',
  '笔和墨水',
  '针和线',
  '两半月饼',
];

export default {
  title: '灯一亮牵错了手',
  task: '舞会停了三秒电，重新牵好12对舞伴',
  tips: inRows(COUPLES, 4, '是一对，带到').flatMap(({ tips }, i) => [
    { id: `${24 + i}l`, tips },
    { id: `${24 + i}r`, tips },
  ]),
  answer: `手里东西配成对的是舞伴：${COUPLES.join('、')}；每对站到地上画着这两样的地方`,
  lines: {
    24: ['打伞的:man', '没有你，我滴了一地水'],
    25: ['左手套:woman', '右手呢？哦，在这儿牵着'],
    26: ['戴帽的:man', '头大，只有你装得下'],
    27: ['戴眼镜的:woman', '擦亮一看，刚才那位不是你'],
    28: ['拉琴的:man', '刚才那位，差点拿我当锯子'],
    29: ['程爷爷', '凉了半分钟，盖上就好'],
    30: ['配钥匙的:man', '试了三个人，就你转得动'],
    31: ['织围巾的:woman', '毛线只够一条，我俩一人一头'],
    32: ['修鞋的:man', '踩我的还是你，放心了'],
    33: ['写信的:woman', '你一走，我三秒就干了'],
    34: ['裁缝:woman', '你老从我眼里过'],
    35: ['卖月饼的:man', '咬过的那半在你那儿'],
    won: ['钟立', '开关在我这儿，不用谢'],
  },
} satisfies LevelTexts;
