import { cutTo, effect, say, type TokenOptions } from '../../../common/drag/index.ts';

/** The teacher needs somebody for each job, and whoever was worst at school for that very reason is the one. */
export default {
  asks: [9, 2, 5, 3, 8, 10, 7, 4, 11, 1],
  closing: [say('who'), cutTo('stillAsleep'), effect('snore')],
  runs: {
    1: [effect('snore')],
    2: [effect('page')],
    3: [effect('sweep')],
    4: [effect('write')],
    5: [effect('brake')],
    7: [effect('bustle')],
    8: [effect('train')],
    9: [effect('eat')],
    10: [effect('page')],
    11: [effect('plane')],
  },
} satisfies TokenOptions;
