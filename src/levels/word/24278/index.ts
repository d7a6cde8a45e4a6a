import { cutTo, effect, hide, loop, show, type WordGuessOptions, wear } from '../../../common/word/index.ts';

/** 对牛弹琴, and the cow wears headphones. Each character is a note that flies past her. */
export default {
  right: '对牛弹琴',
  words: '对牛弹琴棚草马听歌羊鼓雨桶手奶耳乐尾吃坐爷响稻花',
  popTipwords: '牛琴弹对',
  filled: (count) => [
    ...[1, 2, 3].map((i) => (i <= count ? show(`note${i}`) : hide(`note${i}`))),
    wear('cow', 'whole', count % 2),
  ],
  closing: [effect('ode'), cutTo('end'), loop('duo', 'cheer')],
} satisfies WordGuessOptions;
