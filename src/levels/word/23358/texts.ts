/*
 * Keeps the ten calls in one list and builds the pairs, the answer and the spoken lines from it,
 * so their order cannot drift apart.
 */
import type { LevelTexts } from '../../../common/contract.ts';
import { matchTexts } from '../../../common/word/matchTexts.ts';

/** What he says each time, what stands on the answers, and what he adds. */
const CALLS = [
  ['马上到，数到三十八了', '等羊过马路', '第四十只了，我快睡着了'],
  ['马上到，又给我满上了', '拉去喝喜酒', '我坐的还是娘家那桌'],
  ['马上到，才二楼', '每层都有人按', '还有二十三层，都认识了'],
  ['马上到，前头过去一半了', '栏杆还没抬', '一百零八节，我数着呢'],
  ['马上到，前头没路了', '骑过头到湖边', '风景是好，面有点想家'],
  ['马上到，就差左边了', '顺手剪个头', '人家说，等着也是等着'],
  ['马上到，我让它先走', '等雷打完', '它比我急'],
  ['马上到，不好意思叫他', '保安睡着了', '我给他盖了件衣服'],
  ['马上到，我得先答一声', '路过学校点名', '我一紧张，答到了'],
  ['马上到，您先别挂', '就在您门口', '您听，是不是两头响'],
] as const;

/**
 * The left side is the same in every pair; what differs is said in `lines`.
 */
const words = matchTexts({
  title: '他说了十次马上到',
  task: '嘴上都是马上到，点开听10个电话，连出他在哪',
  pairs: CALLS.map(([, where, adds]) => ['马上到', where, '马尚', adds] as const),
  tip: '点左边的电话，听他背后的声音；没开声音，就看听筒里冒出了什么',
  won: ['马尚', '这回是真的，开门'],
  lost: ['梅诗', '没事，我把夜宵忘了就不饿了'],
});

export default {
  ...words,
  answer: `从上往下连：${CALLS.map(([, where]) => where).join('；')}`,
  lines: { ...words.lines, ...Object.fromEntries(CALLS.map(([says], i) => [i + 1, ['马尚', says] as const])) },
} satisfies LevelTexts;
