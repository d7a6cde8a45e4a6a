/*
 * Builds the level's wording from one list of pairs, so that a pair is written once and its tip,
 * its share of the answer and its spoken line follow from it. The place in the list is the number
 * of the pair, which makes the order part of the data.
 */
import type { LevelTexts, SpeakerName } from '../../../common/contract.ts';

/** Who cannot stand whom, and what one of them never got to say. */
const COUPLES: readonly (readonly [one: string, other: string, says?: readonly [SpeakerName, string]])[] = [
  ['锤子', '钉子', ['锤子:man', '我下手重，你怎么从来不躲']],
  ['闹钟', '枕头', ['闹钟:robot', '我叫的是人，挨打的是我']],
  ['雨伞', '乌云', ['乌云:man', '没有我，谁带你出门']],
  ['牙刷', '糖果', ['糖果:girl', '我刚坐热，你就来赶']],
  ['橡皮', '铅笔', ['铅笔:youngMan', '你擦掉的那句，就是道歉']],
  ['蚊子', '蚊拍', ['蚊子:baby', '我就亲一口，你带电来的']],
  ['剪刀', '毛线', ['毛线:grandma', '你别过来，我一紧张就乱']],
  ['气球', '仙人掌', ['仙人掌:man', '我想抱你，想了三年']],
  ['雪糕', '暖炉', ['雪糕:girl', '你一热情，我就站不住']],
  ['足球', '窗户', ['窗户:woman', '进来可以，先敲一下']],
  ['萝卜', '兔子', ['萝卜:boy', '你说喜欢我，是哪种喜欢']],
  ['扫帚', '落叶', ['扫帚:grandpa', '我扫一年了，你就不能一次掉完']],
  ['洋葱', '手帕', ['洋葱:boss', '我还没开口，你先哭上了']],
  ['大蒜', '香水', ['大蒜:man', '咱俩都香，怎么就躲我']],
  ['作业', '游戏机', ['作业:boy', '他说先写我，手里拿的是你']],
  ['蜡烛', '风扇', ['蜡烛:grandma', '你一来，我就两眼一黑']],
  ['白鞋', '水坑', ['水坑:boy', '我躺着没动，是你踩的我']],
  ['秤', '蛋糕', ['蛋糕:woman', '我就站了一下，你喊什么']],
  ['衬衫', '酱油', ['酱油:man', '就沾了一滴，你记到今天']],
  ['唢呐', '耳塞', ['耳塞:robot', '你说什么？大点声，别太大']],
  ['猫', '狗'],
  ['冰块', '热茶', ['热茶:grandpa', '坐近点，咱俩都温和']],
];

/**
 * The count of 22 in the task is typed by hand and must follow the length of COUPLES. A pair
 * without words gets no line, yet keeps its number: 21 is left out and the last pair is still 22.
 */
export default {
  title: '冤家拼了一桌',
  task: '22对冤家来讲和，餐厅一转就散了，两样一对点回来',
  tips: COUPLES.map(([one, other], i) => ({
    id: String(i + 1),
    tips: `转一转餐厅，${one}和${other}都到前面时，点它俩`,
  })),
  answer: `左右滑转餐厅，点：${COUPLES.map(([one, other]) => one + other).join('、')}`,
  lines: {
    ...Object.fromEntries(COUPLES.flatMap(([, , says], i) => (says ? [[i + 1, says]] : []))),
    won: ['钟立', '都别争了，账单一家一半'],
  },
} satisfies LevelTexts;
