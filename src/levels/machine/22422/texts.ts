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
      Object.entries({
        蜡烛: '蜡烛也上夜班，可下一单等着要它',
        闹钟: '闹钟是有针，可下一单就图它会叫',
        月亮: '月亮用瘦了，下个月自己长回来',
        刺猬: '刺猬说那是发型，腿它自己要用',
        猫头鹰: '猫头鹰会叫，也有嘴，还会给差评',
        蝙蝠: '蝙蝠有牙，人家是真咬',
        蜜蜂: '蜜蜂就一根刺，还舍不得用',
        针筒: '针筒只有一根针，就够我哭的',
        仙人掌: '仙人掌那叫刺，打针它不在行',
        剪刀: '剪刀有嘴没牙，爱啃发票',
        眼镜: '眼镜也得张开，可下一单看上它的腿了',
        书: '书天黑才上班，那是催我睡觉',
        河豚: '河豚没穿衣服，它穿的是钉子',
        铅笔: '铅笔脱了衣服，也没人吃它',
      }).map(([thing, says]) => [`not${iconOf(thing)}`, ['马尚', says] as const]),
    ),
    not: ['马尚', '备注念三遍，有一样脸红了'],
    won: ['马尚', '下一单马上到，就隔一条河'],
    lost: ['马尚', '没事，面没糊，它们抱团取暖呢'],
  },
} satisfies LevelTexts;
