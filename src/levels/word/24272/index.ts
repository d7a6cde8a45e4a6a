import type { WordGuessOptions } from '../../../common/word/index.ts';

/** 守株待兔, with a folding chair. */
export default {
  right: '守株待兔',
  words: '守株待兔萝卜木草跑等田耳白快撞春表坐吃土月人狗早',
  popTipwords: '兔守待株',
} satisfies WordGuessOptions;
