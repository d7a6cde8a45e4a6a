import { effect, land, loop, MIRRORED, play, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** Eight sentences are enough for any meeting; what it is about stays on the table. */
export default {
  score: MIRRORED,
  before: (step) => [land(`item${step}`)],
  right: [effect('applause'), play('girl', 'hit'), loop('girl', 'idle')],
  wrong: [strike('boy', 'ball')],
  won: [loop('boy', 'cheer'), loop('girl', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
