/*
 * Builds the level's texts from one table, STATIONS. Each row becomes five pieces, one for each
 * id, and one place numbered by the row's position. The answer and the places take the goods from
 * the same table, so a change there reaches them too.
 */
import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';

/**
 * Shares its index with VOICES and with the ids of a station, so the order must stay in step.
 */
const WHO = ['爷', '嫂', '哥', '妹', '娃'];
const VOICES = ['grandpa', 'woman', 'youngMan', 'girl', 'boy'] as const;
/** From the first station: what everybody there carries, who gets off, and what two of them say. */
const STATIONS: readonly (readonly [goods: string, ids: readonly number[], ...lines: string[]])[] = [
  ['橘子', [1, 2, 3, 4, 5], '一站剥一个，剥完就到了', '皮别扔，闻着不晕车'],
  ['大葱', [6, 7, 8, 9, 10], '葱比我高，半票', '熏着谁了？哦，都熏着了'],
  ['草帽', [11, 12, 13, 14, 15], '大雪天戴草帽，先替夏天占座', '十顶摞一起，比车厢高'],
  ['瓷碗', [16, 17, 18, 19, 20], '抱了一天，碗没事，手碎了', '别挤，叮，又多出来一个'],
  ['咸鱼', [21, 22, 23, 24, 25], '它不用买票，它是干粮', '它翻身了，我还没翻'],
  ['绵羊', [26, 27, 28, 29, 30], '别数它，一数全车都睡着', '借你靠一站，到站还我'],
  ['竹椅', [31, 33, 34, 35, 36], '没买着座，我自己带了', '后面的坐稳，我这是加座'],
  ['红枣', [37, 38, 39, 40, 41], '都来问甜不甜，问完就没了', '带了两斤，到家剩核'],
  ['热水瓶', [42, 43, 44, 45, 46], '全车喝的都是我这壶', '到家头一句：水开了没'],
];

/**
 * An odd id looks up lines[i], an even one lines[i - 1], to decide on a voice: id 1 gets grandpa
 * and id 2 woman, while id 6 at i 0 finds lines[-1] undefined and has an empty voice, though its
 * text stays. 热水瓶 is shortened so that each name has three characters.
 */
export default stripTexts({
  title: '小站只停四分钟',
  task: '列车开往老家，看行李送45位旅客下对站',
  answer: `看手里的行李，从上往下九站：${STATIONS.map(([goods]) => goods).join('、')}，每站五位`,
  pieces: STATIONS.flatMap(([goods, ids, ...lines]) =>
    ids.map(
      (id, i): StripPiece => [
        id,
        (goods === '热水瓶' ? '水瓶' : goods) + WHO[i],
        lines[i - 1 + (id % 2)] && i < 2 ? (VOICES[i] ?? 'man') : '',
        i < 2 ? (lines[i] ?? '') : '',
        '',
      ],
    ),
  ),
  places: STATIONS.map(([goods], i) => [i + 1, `带着${goods}的五位，送到站牌画着${goods}的第${i + 1}站`]),
  lines: {
    no1: ['列车员:woman', '还没到站，先坐下'],
    no2: ['列车员:woman', '那站没人接您'],
    dumpling: ['列车员:woman', '饺子是给对面的，停稳了才递'],
    left40: ['列车员:woman', '谁的烧鸡？没人认，那都尝尝'],
    left30: ['列车员:woman', '烧鸡传到车尾了，越传越瘦'],
    left20: ['列车员:woman', '两只鸡腿在上一站下的车'],
    left10: ['列车员:woman', '车厢空了，烧鸡也空了'],
    left1: ['列车员:woman', '最后一位醒了，问他的烧鸡呢'],
  },
  won: ['列车员:woman', '饺子递完了，发车'],
  lost: ['列车员:woman', '坐过站的别慌，回头路过还停'],
});
