import { effect, hide, pause, show, type WordGuessOptions } from '../../../common/word/index.ts';

/**
 * It looks like 掩耳盗铃, but everybody covers their ears, and nobody minds: he rids the people of a pest.
 * Without the bell the whole house is asleep at once.
 */
export default {
  right: '为民除害',
  words: '为民除害掩耳盗铃自欺欺人捂偷钟听响声夜静门灯手目',
  popTipwords: '害民除为',
  closing: [
    hide('rings', 0.2),
    effect('sneak'),
    pause(0.3),
    hide(['shiShou', 'fangJie', 'bell']),
    show(['asleep', 'leaves', 'pays'], 0.2),
    effect('snore'),
  ],
} satisfies WordGuessOptions;
