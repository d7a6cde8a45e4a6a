import { bump, effect, loop, moveTo, play, type ReplyDuelOptions, show, together } from '../../../common/word/index.ts';
import { puttingOn } from '../24434/index.ts';

const SLIP = 24;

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
    // Two hundred people slip exactly as she does.
    moveTo('nvSk', { angle: SLIP }, 0.25),
    together(...[1, 2, 3, 4, 5, 6, 7].map((i) => moveTo(`dancer${i}`, { angle: SLIP }, 0.25))),
    loop('nanSk', 'cheer'),
  ],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
