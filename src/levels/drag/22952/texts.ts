import { stripTexts } from '../../../common/drag/stripTexts.ts';

/** From the top: what is held up there, and by whom. */
const STEPS: readonly (readonly [thing: string, ...gods: (readonly [id: number, name: string])[]])[] = [
  ['汤锅', [16, '食堂大婶']],
  ['大山', [6, '管打雷'], [22, '管地基']],
  ['宫殿', [23, '管城墙'], [18, '管门槛'], [10, '管瓦片']],
  ['大象', [4, '管力气'], [2, '管大路'], [15, '管脚印']],
  ['石狮子', [26, '管石桥'], [5, '管台阶'], [7, '管镇纸']],
  ['水缸', [1, '管下雨'], [9, '管水井'], [24, '管露水']],
  ['板凳', [20, '管歇脚'], [3, '管等人']],
  ['西瓜', [17, '管夏天'], [21, '管瓜籽'], [8, '管凉快']],
  ['枕头', [14, '管做梦'], [11, '管打盹'], [12, '管赖床']],
  ['羽毛', [13, '管微风'], [25, '管云彩'], [19, '管痒痒']],
];

export default stripTexts({
  title: '举山的只排第二',
  task: '天上举重要发奖，让26位神仙按力气站上10级',
  answer: '从上往下站：',
  pieces: STEPS.flatMap(([thing, ...gods], step) =>
    gods.map(([id, name]) => [id, name, '', '', `${name}举着${thing}，站到从上往下第${step + 1}级`] as const),
  ),
  won: ['裁判:man', '大婶第一，奖牌刻好了：端稳了'],
});
