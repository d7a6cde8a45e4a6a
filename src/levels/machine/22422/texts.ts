import type { LevelTexts } from '../../../common/contract.ts';
import type { TripleData } from '../../../common/machine/TripleMatchLevel.ts';

/** An order: what it is called, its three things by picture, and what 马尚 says when it is on its way. */
const ORDERS: readonly (readonly [name: string, things: readonly [string, string, string], says: string])[] = [
  ['海鲜', ['虾', '螃蟹', '章鱼'], '海鲜送到，路上打了一架'],
  ['水果', ['西瓜', '葡萄', '樱桃'], '水果送到，樱桃说它晕车'],
  ['甜点', ['甜甜圈', '布丁', '冰淇淋'], '甜点送到，冰淇淋先下车了'],
  ['饮料', ['咖啡', '奶茶', '果汁'], '三杯都没洒，我洒了点汗'],
  ['探病', ['药片', '体温计', '创可贴'], '病人说他好了，就是饿'],
  ['鲜花', ['郁金香', '向日葵', '玫瑰'], '花送到了，收花的不是签字的'],
  ['球', ['足球', '篮球', '网球'], '球自己滚进门的，算准时'],
  ['工具', ['锤子', '扳手', '螺丝刀'], '修车铺下的单，我的车也在那儿'],
  ['鞋', ['跑鞋', '高跟鞋', '皮鞋'], '四十一双送完了，她说还差一双'],
];

export const DATA: TripleData = {
  configs: ORDERS.flatMap(([, things], group) =>
    things.map((_, i) => ({ iconName: 2 + group * 3 + i, type: group + 1 })),
  ),
  audios: Object.fromEntries(ORDERS.map((_, i) => [i + 1, { audioName: i + 1, audioTime: 1, msg: '' }])),
};

export default {
  title: '三个才发车',
  task: '三样同类的才让上车，帮马尚送完9单',
  tips: ORDERS.map(([name, things], i) => ({ id: String(i + 1), tips: `${name}那单：把${things.join('、')}拖进车筐` })),
  answer: `同一类的三样拖进车筐才发车：${ORDERS.map(([, things]) => things.join('')).join('；')}`,
  lines: {
    ...Object.fromEntries(ORDERS.map(([, , says], i) => [i + 1, ['马尚', says] as const])),
    monday: ['马尚', '这单我熟，叫星期一'],
    sorry: ['马尚', '这单叫道歉，得跑着送'],
    child: ['马尚', '这单是小朋友自己点的'],
    not1: ['马尚', '海鲜混上车，筐里没人敢伸手'],
    not2: ['马尚', '水果说顺路，它哪来的路'],
    not3: ['马尚', '甜点别跟来，我忍不到下个红灯'],
    not4: ['马尚', '饮料硬挤进来，别的都湿了'],
    not5: ['马尚', '先别送药，客人还没吃呢'],
    not6: ['马尚', '花送错门，我得躲三天'],
    not7: ['马尚', '球不是这单的，它自己滚上来的'],
    not8: ['马尚', '工具一上车，我的车就紧张'],
    not9: ['马尚', '一单就一只鞋？灰姑娘点的吧'],
    won: ['马尚', '下一单马上到，就隔一条河'],
    lost: ['马尚', '没事，面没糊，它们抱团取暖呢'],
  },
} satisfies LevelTexts;
