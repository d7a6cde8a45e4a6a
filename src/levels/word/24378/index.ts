import { effect, hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The magistrate's block comes down on the desk; in the end the egg decides. */
export default {
  right: [strike('nan', 'block', 'slap', 'desk')],
  wrong: [strike('nv', 'block', 'slap', 'desk')],
  won: [hide('egg'), show('chick'), effect('chicken'), loop('guan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
