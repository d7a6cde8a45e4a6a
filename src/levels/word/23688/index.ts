import { bump, effect, loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** The keeper's broom decides; the bird has the last word. */
export default {
  right: [strike('oldMan', 'broom', 'swoosh')],
  wrong: [strike('girl', 'broom', 'swoosh')],
  won: [effect('bird'), bump('cage'), loop('girl', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
