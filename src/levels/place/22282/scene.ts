import { pagedScene } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const lists = [
  [12, 92, 38, 45, 61, 68, 84, 14, 27, 40, 48, 63, 71, 86, 42],
  [13, 15, 25, 28, 39, 41, 46, 50, 62, 65, 69, 72, 73, 85, 90],
];

export default pagedScene({
  id: -22282,
  level,
  texts,
  lists: lists.flatMap((ids, i) => ids.map((iconId) => ({ iconId, selfId: i + 1 }))),
  pages: [
    { title: '一岁\n抓周', clothes: 12, things: [13, 14, 15], scale: 1.7 },
    { title: '七岁\n开学第一天', clothes: 92, things: [25, 27, 28], twice: 25, scale: 1.4 },
    { title: '十五岁\n校队比赛', clothes: 38, things: [39, 40, 41, 42] },
    { title: '二十五岁\n头天上班', clothes: 45, things: [46, 48, 50] },
    { title: '三十岁\n结婚', clothes: 61, things: [62, 63, 65] },
    { title: '五十五岁\n学会钓鱼', clothes: 68, things: [69, 71, 72, 73] },
    { title: '八十岁\n做寿', clothes: 84, things: [85, 86, 90] },
  ],
});
