import type { LevelTexts } from '../../../common/contract.ts';
import type { TripleData } from '../../../common/machine/TripleMatchLevel.ts';

/** An order: the customer's note, its three things by picture, what 马尚 says when it is on its way, and where to look. */
const ORDERS: readonly (readonly [
  note: string,
  things: readonly [string, string, string],
  says: string,
  tip: string,
])[] = [
  ['脱了衣服才能吃', ['香蕉', '玉米', '花生'], '送到了，它们进门才肯脱', '剥了皮才吃'],
  ['不张开就没用', ['雨伞', '书', '剪刀'], '客人的门也张开了，三厘米', '合着帮不上忙，有腿的留给下一单'],
  ['有腿，不会走路', ['椅子', '眼镜', '裤子'], '三样都有腿，还是我扛上楼的', '眼镜腿也是腿'],
  ['天黑才上班', ['月亮', '猫头鹰', '蝙蝠'], '夜班到齐，我也算一个', '白天都在睡觉，会变矮的留给下一单'],
  ['越用越矮', ['蜡烛', '铅笔', '口红'], '快送，再晚就只剩个底儿了', '用着用着就短了'],
  ['有牙，不咬人', ['梳子', '锯子', '齿轮'], '牙医点的，说看着就踏实', '一排齿，没有嘴'],
  ['身上有针', ['指南针', '针筒', '蜜蜂'], '指南针带路，蜜蜂在后面催', '针在表盘里、屁股上都算，会响的留给下一单'],
  ['会叫，没长嘴', ['闹钟', '电话', '铃铛'], '叫了一路，救护车给我让道', '不张嘴也能响'],
  ['一身刺，抱不得', ['仙人掌', '刺猬', '河豚'], '客人伸手又缩回去：放地上吧', '浑身上下都扎手'],
];

/** What fits two notes in a row is wanted by the second. The last one is whose turn comes when the rack is empty. */
export const NOTES = [...ORDERS.map(([note]) => note), '就隔一条河'];

export const DATA: TripleData = {
  configs: ORDERS.flatMap(([, things], group) =>
    things.map((_, i) => ({ iconName: 2 + group * 3 + i, type: group + 1 })),
  ),
  audios: Object.fromEntries(ORDERS.map((_, i) => [i + 1, { audioName: i + 1, audioTime: 1, msg: '' }])),
};

const THINGS = ORDERS.flatMap(([, things]) => things);
/** What tempts, by its icon. */
export const iconOf = (thing: string): number => 2 + THINGS.indexOf(thing);

/** What fits an order only half: why it stays on the rack. */
const EXCUSES: readonly (readonly [thing: string, order: number, says: string])[] = [
  ['河豚', 1, '河豚没穿衣服，它穿的是钉子'],
  ['铅笔', 1, '铅笔脱了衣服，也没人吃它'],
  ['眼镜', 2, '眼镜也得张开，可下一单看上它的腿了'],
  ['口红', 2, '口红是得打开，可有客人专点会变矮的'],
  ['蝙蝠', 2, '蝙蝠张开就飞了，它夜里还有班'],
  ['闹钟', 3, '闹钟有腿，可它会走，一秒一步'],
  ['刺猬', 3, '刺猬有腿，跑得比我还快'],
  ['蜡烛', 4, '蜡烛也上夜班，可下一单等着要它'],
  ['刺猬', 4, '刺猬也上夜班，可有客人专点一身刺的'],
  ['书', 4, '书天黑才上班，那是催我睡觉'],
  ['月亮', 5, '月亮用瘦了，下个月自己长回来'],
  ['蝙蝠', 6, '蝙蝠有牙，人家是真咬'],
  ['剪刀', 6, '剪刀有嘴没牙，爱啃发票'],
  ['河豚', 6, '河豚有牙，四颗，渔夫替我数过'],
  ['闹钟', 7, '闹钟是有针，可下一单就图它会叫'],
  ['刺猬', 7, '刺猬说那不是针，是发型'],
  ['仙人掌', 7, '仙人掌那叫刺，打针它不在行'],
  ['河豚', 7, '河豚那叫刺，气消了就收回去'],
  ['猫头鹰', 8, '猫头鹰会叫，也有嘴，还会给差评'],
  ['蜜蜂', 9, '蜜蜂就一根刺，还舍不得用'],
  ['针筒', 9, '针筒只有一根针，就够我哭的'],
];
/** What is wrong with anything else, order by order. */
const REFUSED = [
  '有一样没皮可剥，客人下不了嘴',
  '有一样合着也能用，客人要张开才管用的',
  '有一样没长腿，或者长了腿自己会走',
  '有一样白天也上班，客人只要夜班的',
  '有一样用十年，还是这么高',
  '有一样没牙，客人拿手摸过了',
  '有一样身上没针，我坐上去试过',
  '有一样不会叫，我踩了它一脚',
  '有一样抱得，我刚抱过，挺软',
];

export default {
  title: '三个才发车',
  task: '照备注凑齐三样才发车，两单都抢的留给下一单，送完9单',
  tips: ORDERS.map(([, things, , tip], i) => ({
    id: String(i + 1),
    tips: `${tip}：把${things.join('、')}拖进车筐`,
  })),
  answer: `照备注凑三样拖进车筐：${ORDERS.map(([, things]) => things.join('')).join('；')}`,
  lines: {
    ...Object.fromEntries(ORDERS.map(([, , says], i) => [i + 1, ['马尚', says] as const])),
    ...Object.fromEntries(
      EXCUSES.map(([thing, order, says]) => [`not${iconOf(thing)}@${order}`, ['马尚', says] as const]),
    ),
    ...Object.fromEntries(REFUSED.map((says, i) => [`not@${i + 1}`, ['马尚', says] as const])),
    won: ['马尚', '下一单马上到，就隔一条河'],
    lost: ['马尚', '没事，面没糊，它们抱团取暖呢'],
  },
} satisfies LevelTexts;
