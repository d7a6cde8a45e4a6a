import { effect, hide, pause, show, type WordGuessOptions } from '../../../common/word/index.ts';

/** 掩耳盗铃, with earmuffs. Without the bell the whole house is asleep at once. */
export default {
  right: '掩耳盗铃',
  words: '掩耳盗铃门灯手听响偷夜静声钟茶鞋梯锁家冬帽拧亮轻',
  popTipwords: '铃耳盗掩',
  closing: [
    hide('rings', 0.2),
    effect('sneak'),
    pause(0.3),
    hide(['shiShou', 'fangJie', 'bell']),
    show(['asleep', 'leaves', 'pays'], 0.2),
    effect('snore'),
  ],
} satisfies WordGuessOptions;
