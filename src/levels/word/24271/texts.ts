/*
 * Holds the words of the level: title, task, tip, answer and replies. A key of `not` plus a phrase
 * answers that very guess.
 */
import type { LevelTexts } from '../../../common/contract.ts';

export default {
  title: '他捂着耳朵来的',
  task: '小偷先捂住自己的耳朵，看图猜4个字',
  tips: [{ id: '1', tips: '别光看小偷，看他身后：这铃害了一楼的人，他来除害' }],
  answer: '依次点：为、民、除、害',
  lines: {
    wrong: ['施守', '你说什么？我听不见'],
    not掩耳盗铃: ['施守', '捂耳朵的就我一个？你看后头'],
    not捂耳偷铃: ['施守', '捂耳朵的就我一个？你看后头'],
    not自欺欺人: ['施守', '我骗谁了？全楼都看着我拆'],
    not掩人耳目: ['施守', '哪掩得住，全楼都盼着我来'],
    won: ['方冬梅', '拿走拿走，工钱我出'],
    lost: ['方冬梅', '响一礼拜了，你可算来了'],
  },
} satisfies LevelTexts;
