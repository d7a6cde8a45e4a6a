import { stripTexts } from '../../../common/drag/stripTexts.ts';

/** Offices from the top, left and right in turn, and who works there. */
const OFFICES: readonly (readonly [office: string, ...gods: (readonly [id: number, name: string])[]])[] = [
  ['失物处', [21, '钥匙仙'], [34, '雨伞仙'], [27, '手套仙']],
  ['早起处', [25, '闹钟仙'], [18, '公鸡仙']],
  ['天气处', [11, '打雷仙'], [31, '彩虹仙'], [7, '飘雪仙']],
  ['排队处', [19, '车票仙'], [5, '叫号仙']],
  ['厨房处', [3, '盐罐仙'], [33, '锅铲仙'], [36, '末块仙']],
  ['找零处', [29, '硬币仙'], [22, '小票仙']],
  ['睡觉处', [35, '呼噜仙'], [20, '月亮仙'], [16, '枕头仙']],
  ['红线处', [14, '线团仙'], [26, '情书仙']],
  ['上学处', [23, '书包仙'], [32, '铅笔仙'], [9, '橡皮仙']],
  ['胡子处', [10, '剃刀仙'], [2, '梳子仙']],
  ['晾衣处', [17, '衬衫仙'], [30, '袜子仙']],
  ['宠物处', [28, '骨头仙'], [1, '鱼干仙']],
  ['牙齿处', [6, '牙刷仙'], [8, '糖果仙']],
  ['认路处', [15, '地图仙'], [24, '罗盘仙']],
  ['修补处', [37, '锤子仙'], [13, '胶布仙']],
  ['周一处', [12, '日历仙'], [4, '咖啡仙']],
];

export default stripTexts({
  title: '神仙找不到工位',
  task: '天庭装修完了，带37位小神仙找回16间办公室',
  answer: OFFICES.map(([, ...gods]) => gods.map(([, name]) => name.replace('仙', '')).join('、')).join('；'),
  pieces: OFFICES.flatMap(([office, ...gods], i) =>
    gods.map(
      ([id, name]) =>
        [id, name, '', '', `${name}去${office}，在第${Math.floor(i / 2) + 1}层${i % 2 ? '右' : '左'}边`] as const,
    ),
  ),
  won: ['前台仙女:woman', '都别找了，钥匙在他手里'],
});
