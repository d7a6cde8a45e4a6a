import type { WordGuessOptions } from '../../../common/word/index.ts';

/** 掩耳盗铃, with earmuffs. */
export default {
  right: '掩耳盗铃',
  words: '掩耳盗铃门灯手听响偷夜静声钟茶鞋梯锁家冬帽拧亮轻',
  popTipwords: '铃耳盗掩',
} satisfies WordGuessOptions;
