import { effect, loop, show, type WordGuessOptions } from '../../../common/word/index.ts';

/** 对牛弹琴, and the cow wears headphones. */
export default {
  right: '对牛弹琴',
  words: '对牛弹琴棚草马听歌羊鼓雨桶手奶耳乐尾吃坐爷响稻花',
  popTipwords: '牛琴弹对',
  closing: [effect('ode'), show('notes', 0.3), loop('cow', 'cheer'), loop('grandpa', 'cheer')],
} satisfies WordGuessOptions;
