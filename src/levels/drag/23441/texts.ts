/*
 * Holds the level's wording and turns one table of neighbours into the pieces of the strip. Each
 * row's shadow is not passed on by itself but is worked into the piece's last sentence, together
 * with the name. Number 8 has no row, because that speaker gets a name and separate lines instead.
 */
import type { SpeakerName } from '../../../common/contract.ts';
import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';

/** From 白帕 along the corridors: id, name, voice, what is said, and the shadow on the wall. */
const ALL: readonly (readonly [id: number, name: string, who: SpeakerName, says: string, shadow: string])[] = [
  [1, '敷面膜', 'woman', '我先叫的，面膜都吓裂了', '乳液瓶'],
  [2, '长袖鬼', 'ghost', '她没有脸！……哦，撕下来就有', '手套'],
  [3, '刷牙的', 'man', '呜噜呜噜（袖子自己会走）', '牙刷'],
  [4, '打嗝鬼', 'ghost', '他吐白沫……嗝，吓好了', '水杯'],
  [5, '戴卷的', 'woman', '走廊里有人嗝了三百年', '梳子'],
  [6, '迷路鬼', 'ghost', '她头上全是罐子，我更迷路了', '地图'],
  [7, '梦游的', 'youngMan', '（睡着）借过，我去上班', '枕头'],
  [9, '怕冷鬼', 'ghost', '他闭着眼朝我走，还伸着手', '围巾'],
  [10, '练倒立', 'man', '一条围巾从我脚边飘过去', '哑铃'],
  [11, '洁癖鬼', 'ghost', '他脸长在下面，脚没换鞋', '扫帚'],
  [12, '背台词', 'girl', '我念“谁在那儿”，真有人答应', '稿纸'],
  [13, '识字鬼', 'ghost', '她问谁在那儿，我说了全名', '书本'],
  [14, '剥蒜的', 'grandma', '蒜少了一瓣，书自己翻了一页', '大蒜'],
  [15, '馋嘴鬼', 'ghost', '她拿刀，我就尝了一瓣', '勺子'],
  [16, '找厕所', 'man', '手电一照，勺子悬在半空', '手电'],
  [17, '怕光鬼', 'ghost', '三百年头一回被晒着', '墨镜'],
  [18, '贴黄瓜', 'woman', '我眼睛是绿的？那是黄瓜', '黄瓜'],
  [19, '撑伞鬼', 'ghost', '她没眼珠，我伞都忘了收', '雨伞'],
  [20, '吹头发', 'youngMan', '屋里下雨，吹风机先叫的', '大风'],
  [21, '丢鞋鬼', 'ghost', '他头发站着，我鞋跑丢一只', '拖鞋'],
  [22, '吃泡面', 'man', '一只拖鞋自己上了楼', '面碗'],
  [23, '闻香鬼', 'ghost', '他吸溜那一声，像在叫我名字', '鼻子'],
  [24, '听歌的', 'girl', '耳机里没放歌，有人在闻我', '耳机'],
  [25, '跳舞鬼', 'ghost', '她晃，我也晃，一照镜子没有我', '舞鞋'],
  [26, '老店主', 'grandpa', '都别叫了，蜡烛一块钱三根', '蜡烛'],
];

/**
 * The 25 rows and number 8 make up the 26 that the task speaks of, so adding or dropping a row
 * means changing that number too. Row 1 becomes a piece ending in 窗上有个乳液瓶的影子，是敷面膜，图可以拖动. The key
 * coats is the same name that the scene gives to its standing picture, so the two must be renamed
 * together.
 */
export default stripTexts({
  title: '是鬼先叫的',
  task: '半夜满楼都在叫，查清26位谁吓了谁',
  names: { 8: '白帕' },
  answer: '窗上是什么影子，就找拿它的：',
  pieces: ALL.map(
    ([id, name, who, says, shadow]): StripPiece => [
      id,
      name,
      who,
      says,
      `窗上有个${shadow}的影子，是${name}，图可以拖动`,
    ],
  ),
  lines: {
    coats: ['衣帽架:man', '我就站着，我没叫'],
    no1: ['白帕', '别推我！……哦，不是这间'],
    no2: ['白帕', '敲错门了，里头又叫了一声'],
    no3: ['白帕', '太黑了，看窗上的影子'],
  },
  won: ['白帕', '人多，我就不怕人了'],
});
