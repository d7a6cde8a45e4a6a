import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  remark,
  show,
  type WordGuessOptions,
  wear,
} from '../../../common/word/index.ts';

/** He plays to the cow, and she wears headphones: not 对牛弹琴, but her side of it. Each character is a note that flies past her. */
export default {
  right: '充耳不闻',
  words: '充耳不闻对牛弹琴听歌草吃雨坐羊马爷乐响点头手鼓奶',
  popTipwords: '耳闻不充',
  filled: (count) => [
    ...[1, 2, 3].map((i) => (i <= count ? show(`note${i}`) : hide(`note${i}`))),
    wear('cow', 'whole', count % 2),
  ],
  // Whoever pulls at them is on the right way: the ear among the characters hops.
  completes: { phones: { from: '耳', to: '耳', runs: [bump('cow'), remark('phones')] } },
  closing: [effect('ode'), cutTo('end'), loop('duo', 'cheer')],
} satisfies WordGuessOptions;
