import type { LevelTexts, SpeakerName } from '../../../common/contract.ts';

/** Who dances, what they hold between them, what they lose on the floor, and what they say once they are together. */
const COUPLES: readonly (readonly [who: SpeakerName, halves: string, trace: string, says: string])[] = [
  ['打伞的:man', '伞和伞套', '一摊水', '没有你，我滴了一地水'],
  ['左手套:woman', '一双手套', '一个手印', '右手呢？哦，在这儿牵着'],
  ['戴帽的:man', '帽子和帽盒', '一根羽毛', '头大，只有你装得下'],
  ['戴眼镜的:woman', '眼镜和镜布', '几个泡沫', '擦亮一看，刚才那位不是你'],
  ['拉琴的:man', '琴和弓', '几个音符', '刚才那位，差点拿我当锯子'],
  ['程爷爷', '茶杯和盖', '一片茶叶', '凉了半分钟，盖上就好'],
  ['配钥匙的:man', '钥匙和锁', '一个锁眼', '试了三个人，就你转得动'],
  ['织围巾的:woman', '两截围巾', '一截红毛线', '毛线只够一条，我俩一人一头'],
  ['修鞋的:man', '皮鞋和鞋拔', '一串鞋印', '踩我的还是你，放心了'],
  ['写信的:woman', '笔和墨水', '一块墨迹', '你一走，我三秒就干了'],
  ['裁缝:woman', '针和线', '一颗扣子', '你老从我眼里过'],
  ['卖月饼的:man', '两半月饼', '一路饼渣', '咬过的那半在你那儿'],
];
const each = <T>(make: (couple: (typeof COUPLES)[number], id: number) => T): T[] =>
  COUPLES.map((couple, i) => make(couple, 24 + i));

export default {
  title: '灯一亮牵错了手',
  task: '停电三秒，12对舞伴全牵错了手，送他们各回各位',
  tips: each(([, halves, trace], id) =>
    ['l', 'r'].map((side) => ({ id: `${id}${side}`, tips: `拿${halves}的是一对，他们脚下会掉${trace}` })),
  ).flat(),
  answer: `手里东西配成对的是舞伴：${COUPLES.map(([, halves]) => halves).join('、')}；地上掉了什么，就是谁的位置`,
  lines: {
    ...Object.fromEntries(each(([who, , , says], id) => [id, [who, says]] as const)),
    ...Object.fromEntries(
      each(([who, , trace], id) =>
        ['l', 'r'].map((side) => [`not${id}${side}`, [who, `这儿掉的是${trace}，不是你的`]] as const),
      ).flat(),
    ),
    mop: ['拖把:woman', '我一个人跳，挺好'],
    won: ['钟立', '开关？我就是靠一会儿'],
  },
} satisfies LevelTexts;
