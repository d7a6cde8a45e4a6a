/*
 * Holds the questions and derives tips, solution text and button texts from that one list. The
 * order within a row matters, since the first answer is taken as the right one throughout.
 */
import type { LevelTexts } from '../../../common/contract.ts';

/** What the children ask; the right answer first. */
export const SHEET: readonly (readonly [question: string, ...answers: string[]])[] = [
  ['哪道菜我一看就饱', '苦瓜', '鸡腿', '米饭', '蛋糕'],
  ['带尾巴的土豆是啥', '恐龙', '土豆', '彗星', '爸爸'],
  ['“等一下”是多久', '半天', '一下', '一秒', '马上'],
  ['花瓶是谁先动的', '花瓶', '我', '猫', '风'],
  ['喊安静时谁答到', '同桌', '全班', '没人', '金鱼'],
  ['恐龙为啥不洗澡', '没了', '怕水', '没盆', '害羞'],
  ['“没事”是不是有事', '是', '不是', '看天', '问猫'],
  ['拖鞋去哪儿了', '床底', '上班', '月亮', '冰箱'],
  ['你小时候考几分', '六十', '一百', '满分', '第一'],
  ['我睡着你们吃啥', '冰棍', '馒头', '青菜', '没吃'],
  ['雨鞋是用来干嘛的', '踩水', '防水', '写字', '好看'],
  ['几点才算晚', '困了', '八点', '九点', '现在'],
  ['明天陪我玩吗', '陪', '加班', '看看', '再说'],
];

/**
 * Keys join question number and letter: `3a` is 半天, `3b` 一下. The tip ids are the same numbers, by
 * which index.ts drops a tip once its question is marked.
 */
export default {
  title: '家长也要考试',
  task: '果果给大人出了卷子，13题全对才放学',
  tips: SHEET.map(([question, right], i) => ({ id: String(i + 1), tips: `${question}：选“${right}”` })),
  answer: `依次选：${SHEET.map(([, right]) => right).join('；')}，再点交卷`,
  buttons: Object.fromEntries(
    SHEET.flatMap(([, ...answers], i) => answers.map((answer, k) => [`${i + 1}${'abcd'[k]}`, answer])),
  ),
  lines: { won: ['程果', '拿回家，我签字'], lost: ['程果', '没事，错题抄三遍就能走'] },
} satisfies LevelTexts;
