import { effect, hide, loop, moveTo, play, show, spot, type WordGuessOptions } from '../../../common/word/index.ts';

const [stone, height] = spot(400, 650);

/** 守株待兔, with a folding chair. The second rabbit does come, and takes him for the tree. */
export default {
  right: '守株待兔',
  words: '守株待兔萝卜木草跑等田耳白快撞春表坐吃土月人狗早',
  popTipwords: '兔守待株',
  closing: [
    show('second'),
    effect('swoosh'),
    moveTo('second', { x: stone, y: height }, 0.45, 'quadIn'),
    effect('bonk'),
    hide('second'),
    show('landed'),
    play('duanAn', 'hit'),
    loop('duanAn', 'sulk'),
  ],
} satisfies WordGuessOptions;
