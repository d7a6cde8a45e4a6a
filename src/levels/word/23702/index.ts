import { effect, land, loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** What both mothers like to hear is served, on his left and on his right; what only one likes rings in his ear. */
export default {
  looks: { nan: '01201203', nv1: '02120231', nv2: '10231121' },
  right: ({ rights }) => [effect('heart'), land(`dish${rights}`)],
  wrong: ({ wrongs }) => [strike('nan', 'shouji', 'phone'), land(`missed${wrongs}`, 'phone')],
  won: [loop('nan', 'cheer'), loop('nv1', 'cheer'), loop('nv2', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
