import { effect, hide, loop, moveBy, together, type WordGuessOptions, wear } from '../../../common/word/index.ts';

/** 掩耳盗铃, with earmuffs. Nobody minds. */
export default {
  right: '掩耳盗铃',
  words: '掩耳盗铃门灯手听响偷夜静声钟茶鞋梯锁家冬帽拧亮轻',
  popTipwords: '铃耳盗掩',
  closing: [
    effect('sneak'),
    hide('rings', 0.2),
    together(moveBy('shiShou', { x: 70 }, 0.6), moveBy('bell', { x: 70 }, 0.6)),
    wear('fangJie', 'whole', 1),
    wear('guoGuo', 'whole', 1),
    loop('fangJie', 'cheer'),
    loop('guoGuo', 'cheer'),
  ],
} satisfies WordGuessOptions;
