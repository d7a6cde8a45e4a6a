import { effect, hearts, loop, pause, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** What he passes on has flowers round it; what is too short costs a heart. */
export default {
  score: hearts(3, true),
  right: [effect('magic'), loop('nv', 'cheer'), pause(0.8), loop('nv', 'idle')],
  wrong: [strike('nan', 'apricot')],
  won: [loop('nv', 'cheer'), loop('ma', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
