import {
  bump,
  effect,
  hide,
  land,
  loop,
  type ReplyDuelOptions,
  say,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Each kind word brings something to rest with; each other one brings down more blossom. He tells her why at last. */
export default {
  looks: { nan: '0123223', nv: '0101213' },
  before: { 3: [show('stool')] },
  right: ({ step }) => [
    land(step === 2 ? 'stool' : `gift${step}`),
    effect('magic'),
    bump('nan'),
    ...(step === 7 ? [wear('nan', 'whole', 3), say('why')] : []),
  ],
  wrong: ({ wrongs }) => [strike('nv', 'pillow', 'slap'), land(`petals${wrongs}`)],
  won: [
    wear('nv', 'head', 4),
    hide('stool'),
    wear('nan', 'whole', 0),
    effect('knock'),
    land('petals1'),
    loop('panguan', 'cheer'),
  ],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
