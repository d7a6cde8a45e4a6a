import { loop, MIRRORED, moveTo, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** A clap lands on whomever the mosquito has just chosen. */
export default {
  score: MIRRORED,
  right: [strike('boy', 'hand', 'slap')],
  wrong: [strike('girl', 'hand', 'slap')],
  won: [moveTo('wenzi', { y: 330, x: 60 }, 0.6), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
