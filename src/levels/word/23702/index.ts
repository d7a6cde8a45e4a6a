import { effect, hide, land, loop, moveBy, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** What both mothers like to hear is served, on his left and on his right; what only one likes rings in his ear.
 * In the end he lays the telephones mouth to ear and goes for a walk. */
export default {
  looks: { nan: '01201203', nv1: '02120231', nv2: '10231121' },
  right: ({ rights }) => [effect('heart'), land(`dish${rights}`)],
  wrong: ({ wrongs }) => [strike('nan', 'shouji', 'phone'), land(`missed${wrongs}`, 'phone')],
  won: [
    moveBy('nan', { y: -20, scale: -0.2 }, 0.4),
    hide('nan', 0.4),
    show('call', 0.2),
    effect('heart'),
    loop('nv1', 'cheer'),
    loop('nv2', 'cheer'),
  ],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
