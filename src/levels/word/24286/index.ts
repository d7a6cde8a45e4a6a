import { effect, hearts, loop, type ReplyDuelOptions, say, strike } from '../../../common/word/index.ts';

/** There are no sockets on Mars; and the last seat is for the captain herself. */
export default {
  score: hearts(3),
  acts: { 13: { on: 'role', line: 'clickRole' } },
  right: [say('right'), effect('coin')],
  wrong: [say('wrong'), strike('boy', 'plug', 'zap')],
  won: [loop('role', 'cheer'), loop('boy', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
