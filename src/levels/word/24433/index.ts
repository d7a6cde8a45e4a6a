import { bump, effect, loop, play, type ReplyDuelOptions, show } from '../../../common/word/index.ts';
import { puttingOn } from '../24434/index.ts';

/** The same wardrobe as for a morning on the ice, for a night of dancing. The others are coming already. */
export default {
  score: { kind: 'all' },
  sides: 'LLRLLR',
  looks: { nvSk: '010123' },
  before: (step) => [effect('knock'), bump('nanSk'), show(`dancer${step}`, 0.2)],
  right: puttingOn('a'),
  wrong: puttingOn('b'),
  won: [
    effect('swoosh'),
    play('nvSk', 'hit'),
    effect('drumroll'),
    show('dancer7'),
    loop('nvSk', 'cheer'),
    loop('nanSk', 'cheer'),
  ],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
