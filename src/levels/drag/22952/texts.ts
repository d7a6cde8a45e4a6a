/*
 * Holds everything the level says, grouped by step from the top: the load first, then the gods who
 * carry it. The table is flattened into one entry per god for stripTexts, and the order of the
 * groups becomes the rank in each explanation. The ids have to be grouped as in the places of
 * index.ts, or the texts would explain another solution.
 */
import type { SpeakerName } from '../../../common/contract.ts';
import { stripTexts } from '../../../common/drag/stripTexts.ts';

/** From the top: what is held up there, and by whom. */
const STEPS: readonly (readonly [
  thing: string,
  ...gods: (readonly [id: number, name: string, voice: SpeakerName, says: string])[],
])[] = [
  ['汤锅', [16, '食堂大婶', 'woman', '一锅三百斤，还没放盐']],
  ['大山', [6, '管打雷', 'woman', '山不沉，就是扎手'], [22, '管地基', 'man', '楼都盖我头上，山算什么']],
  [
    '宫殿',
    [23, '管城墙', 'man', '宫里有人吗？没人我晃了'],
    [18, '管门槛', 'woman', '它跨了我一辈子，该我举它了'],
    [10, '管瓦片', 'man', '掉了一片，谁看见了'],
  ],
  [
    '大象',
    [4, '管力气', 'man', '它踩过我，扯平了'],
    [2, '管大路', 'youngMan', '它说它也恐高'],
    [15, '管脚印', 'girl', '我一天踩一个，它一步踩四个'],
  ],
  [
    '石狮子',
    [26, '管石桥', 'man', '它看门，我看着它'],
    [5, '管台阶', 'man', '平时它蹲我，今天换换'],
    [7, '管镇纸', 'man', '我压了一辈子纸，轮到它压我'],
  ],
  [
    '水缸',
    [1, '管下雨', 'man', '缸里这些，是我昨天下的'],
    [9, '管水井', 'woman', '洒了别急，我再打'],
    [24, '管露水', 'woman', '这一缸，我得攒八年'],
  ],
  ['板凳', [20, '管歇脚', 'man', '举着它，就没地方歇了'], [3, '管等人', 'woman', '凳子来了，人还没来']],
  [
    '西瓜',
    [17, '管夏天', 'man', '拍过了，熟的'],
    [21, '管瓜籽', 'woman', '里面八百个，都归我管'],
    [8, '管凉快', 'girl', '先冰一下再举'],
  ],
  [
    '枕头',
    [14, '管做梦', 'man', '梦里我举的是山'],
    [11, '管打盹', 'man', '……嗯？该我了'],
    [12, '管赖床', 'girl', '闹钟没响，我不放'],
  ],
  [
    '羽毛',
    [13, '管微风', 'youngMan', '别笑，今天逆风'],
    [25, '管云彩', 'man', '总算有比我轻的'],
    [19, '管痒痒', 'man', '它挠我，算犯规'],
  ],
];

/**
 * The index counts from 0, so step + 1 is the rank shown: god 22 in the second group is told to
 * stand on level 2 with the mountain. The 26 gods and 10 steps in the task are written by hand and
 * have to follow any change to the table. The judge and ant lines carry the names of the figures
 * in scene.ts.
 */
export default stripTexts({
  title: '举山的只排第二',
  task: '天上举重要发奖，让26位神仙按力气站上10级',
  answer: '从上往下站：',
  pieces: STEPS.flatMap(([thing, ...gods], step) =>
    gods.map(
      ([id, name, voice, says]) => [id, name, voice, says, `${name}举着${thing}，站到从上往下第${step + 1}级`] as const,
    ),
  ),
  lines: {
    judge: ['裁判:man', '最上面那片影子？天气，别管'],
    ant: ['蚂蚁:boy', '我举五十倍，裁判没带放大镜'],
    no1: ['裁判:man', '这级不算，看台阶上掉了什么'],
    no2: ['裁判:man', '力气不是喊出来的'],
  },
  won: ['裁判:man', '大婶第一，奖牌刻好了：端稳了'],
});
