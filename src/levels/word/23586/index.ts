import {
  bump,
  effect,
  hide,
  loop,
  MIRRORED,
  moveBy,
  pause,
  play,
  type ReplyDuelOptions,
  show,
  wear,
} from '../../../common/word/index.ts';

/** Whoever loses a round hears the own telephone hum, and the hand comes nearer. */
const tempted = (who: 'nv' | 'nan', step: number) => [
  hide(`steam${step}`, 0.2),
  effect('phone'),
  bump(`${who}_shouji`),
  moveBy(`${who}_shouji`, { y: 5, angle: who === 'nv' ? 5 : -5 }, 0.15),
  play(who, 'hit'),
  loop(who, 'idle'),
];

/** On the shelf stand three who could tell her, one of them behind steam. When it gets serious, the waiter takes out his telephone. */
export default {
  score: MIRRORED,
  looks: { nv: '001011011', nan: '000111000' },
  before: (step) => [show(`steam${step}`, 0.3)],
  right: ({ step }) => tempted('nv', step),
  wrong: ({ step }) => tempted('nan', step),
  won: [
    effect('phone'),
    show('waiter', 0.2),
    pause(0.5),
    wear('nv', 'whole', 2),
    wear('nan', 'whole', 2),
    effect('click'),
  ],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
