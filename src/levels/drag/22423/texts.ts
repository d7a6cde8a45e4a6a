/*
 * Builds the level's words from two tables with one row for each couple. The rows carry no number:
 * their position gives the id, from 24 to 35, and so has to agree with the order of the pictures.
 * From the ids come the keys for tips, greetings, strangers and partners who stand the wrong way
 * round; single lines for special meetings are added by hand.
 */
import type { LevelTexts, SpeakerName } from '../../../common/contract.ts';

/** Who dances, what they hold between them, what they lose on the floor, what they say once they are together, and to strangers. */
const COUPLES: readonly (readonly [who: SpeakerName, halves: string, trace: string, says: string, asks: string])[] = [
  ['打伞的:man', '伞和伞套', '一摊水', '没有你，我滴了一地水', '这儿还在滴水，谁没套好'],
  ['左手套:woman', '一双手套', '一个手印', '右手呢？哦，在这儿牵着', '一个手印，另一只手呢'],
  ['戴帽的:man', '帽子和帽盒', '一根羽毛', '头大，只有你装得下', '谁头上掉了根毛'],
  ['戴眼镜的:woman', '眼镜和镜布', '几个泡沫', '擦亮一看，刚才那位不是你', '满地泡沫，谁刚看清楚'],
  ['拉琴的:man', '琴和弓', '几个音符', '刚才那位，差点拿我当锯子', '音符撒了，谁来拉一把'],
  ['程爷爷', '茶杯和盖', '一片茶叶', '凉了半分钟，盖上就好', '一片茶叶，再晚就凉了'],
  ['配钥匙的:man', '钥匙和锁', '一个锁眼', '试了三个人，就你转得动', '这儿有个眼，你转得动吗'],
  ['织围巾的:woman', '两截围巾', '一截红毛线', '毛线只够一条，我俩一人一头', '线头在这儿，谁织了一半'],
  ['修鞋的:man', '皮鞋和鞋拔', '一串鞋印', '踩我的还是你，放心了', '走得这么急，鞋跟都没提'],
  ['写信的:woman', '笔和墨水', '一块墨迹', '你一走，我三秒就干了', '写到一半，人跑了'],
  ['裁缝:woman', '针和线', '一颗扣子', '你老从我眼里过', '掉了一颗，谁来补'],
  ['卖月饼的:man', '两半月饼', '一路饼渣', '咬过的那半在你那儿', '一路的渣，谁咬了就跑'],
];
/** Whoever is home first misses the other half. Covers never come first. */
const ALONE: readonly (readonly [left: string, right?: string])[] = [
  ['我先滴着，等一身干的来'],
  ['一只手暖，一只手凉', '另一只还在跟别人握手'],
  ['头到了，家还没到'],
  ['全是雾，我对面是人吗', '我不擦桌子，我有理想'],
  ['没人拉，我只能弹棉花', '光有我，像在赶蚊子'],
  ['热气都跑了，她也跑了'],
  ['举酸了，谁让我试试', '我嘴紧，一般人撬不开'],
  ['我这头热，那头漏风', '另一头绕谁脖子上了'],
  ['脚进去一半，卡住了', '谁的脚后跟还在外头'],
  ['话到嘴边，没水了', '一肚子墨水，没处说'],
  ['我有眼，就是没人穿', '我话长，得有人领着走'],
  ['月亮只圆了一半', '馅在我这儿，皮跟人跑了'],
];
/**
 * The only place where a row becomes an id: row 0 is 24, row 11 is 35. Callers that return several
 * entries for a couple flatten the result once.
 */
const each = <T>(make: (couple: (typeof COUPLES)[number], id: number) => T): T[] =>
  COUPLES.map((couple, i) => make(couple, 24 + i));

/**
 * In lines the built entries come first and the handwritten ones after them, so a handwritten key
 * wins if both have it.
 */
export default {
  title: '灯一亮牵错了手',
  task: '停了两回电，12对舞伴全牵错了手，送他们各回各位',
  tips: each(([, halves, trace], id) =>
    ['l', 'r'].map((side) => ({ id: `${id}${side}`, tips: `拿${halves}的是一对，他们脚下会掉${trace}` })),
  ).flat(),
  answer: `手里东西配成对的是舞伴：${COUPLES.map(([, halves]) => halves).join('、')}；地上掉了什么，就是谁的位置；伞套、帽盒、杯盖要后到`,
  lines: {
    ...Object.fromEntries(each(([who, , , says], id) => [id, [who, says]] as const)),
    ...Object.fromEntries(
      each(([who, , , , asks], id) =>
        ['l', 'r'].flatMap((side) => [
          [`not${id}${side}`, [who, asks]] as const,
          [`${id}${side}@${id}${side === 'l' ? 'r' : 'l'}`, [who, '是这儿！左右站反了']] as const,
        ]),
      ).flat(),
    ),
    ...Object.fromEntries(
      each(([who], id) => {
        // ALONE has the same order as COUPLES, so couple 29 reads row 5. The defaults satisfy the
        // type, as a row is there for each id.
        const [left = '', right] = ALONE[id - 24] ?? [];
        const first = [`${id}l`, [who, left]] as const;
        // Couples 24, 26 and 29 have no right line, since their right half cannot be home before
        // the left. Couple 25 gets both 25l and 25r.
        return right ? [first, [`${id}r`, ['舞伴:woman', right]] as const] : [first];
      }).flat(),
    ),
    '24r?': ['伞套:woman', '伞还没到，我套谁'],
    '26r?': ['帽盒:woman', '帽子没来，先装空气吗'],
    '29r?': ['程奶奶:grandma', '杯子呢？我盖地板啊'],
    '29r@mop': ['程奶奶:grandma', '头发是像他，腰怎么这么细'],
    '29l@mop': ['程爷爷', '它头发比我多，我不跟它跳'],
    '32l@25l': ['修鞋的:man', '五个脚趾？我穿着鞋呢'],
    '31l@34l': ['织围巾的:woman', '扣子归扣子，我只会打结'],
    '34r@31l': ['裁缝:woman', '那是毛线，我这根过得了针眼'],
    '32r@24l': ['鞋拔:woman', '下雨天的事归伞，我只管脚后跟'],
    '33l@32l': ['写信的:woman', '印子是踩出来的，我的是洇开的'],
    '33l@29l': ['写信的:woman', '这滩绿的能喝，我这滩喝了舌头黑'],
    '31l@33l': ['织围巾的:woman', '我掉线，不掉墨'],
    '35l@34l': ['卖月饼的:man', '圆是圆，四个眼，没馅'],
    '29l@35l': ['程爷爷', '茶配月饼是配，可饼掉渣，我掉叶子'],
    '35l@29l': ['卖月饼的:man', '配茶是配茶，跳舞我只配另外那半个'],
    '33l@34l': ['写信的:woman', '我写信，不缝信'],
    '24l@29l': ['打伞的:man', '这水是泡过的，我的是淋的'],
    switch: ['舞客:woman', '谁的手？这么凉……是门把手'],
    mop: ['拖把:woman', '我一个人跳，挺好'],
    won: ['钟立', '开关？我就是靠一会儿'],
  },
} satisfies LevelTexts;
