import { bump, effect, loop, MIRRORED, play, type ReplyDuelOptions } from '../../../common/word/index.ts';

/** After a round lost the telephone of that side hums on the table. */
export default {
  score: MIRRORED,
  right: [effect('phone'), bump('nv_shouji'), play('nv', 'hit'), loop('nv', 'idle')],
  wrong: [effect('phone'), bump('nan_shouji'), play('nan', 'hit'), loop('nan', 'idle')],
  won: [loop('nv', 'cheer'), loop('nan', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
