import { effect, hide, loop, pause, type ReplyDuelOptions, show } from '../../../common/word/index.ts';

/** He says nothing; his clothes say it all. Only the end tells whether she has understood. */
const picked = [effect('cloth'), show('smoke'), pause(0.3), hide('smoke', 0.3)];

export default {
  score: { kind: 'all' },
  sides: 'LLRRLL',
  right: picked,
  wrong: picked,
  won: [effect('magic'), show('fish'), loop('nvSk', 'cheer')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
