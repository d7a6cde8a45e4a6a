import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  MIRRORED,
  moveBy,
  play,
  type ReplyDuelOptions,
  shake,
  show,
} from '../../../common/word/index.ts';

/** Whoever loses a round hears the own telephone hum, and the hand comes nearer. */
const tempted = (who: 'nv' | 'nan', step: number) => [
  hide(`steam${step}`, 0.2),
  effect('phone'),
  bump(`${who}_shouji`),
  moveBy(`${who}_shouji`, { y: 2, angle: who === 'nv' ? 2 : -2 }, 0.15),
  play(who, 'hit'),
  loop(who, 'idle'),
];

/** On the sideboard stand three who could tell her, and one of them cannot; the telephone there can do more. At closing time it is the waiter who takes out his
 * telephone. */
export default {
  score: MIRRORED,
  looks: { nv: '012345678', nan: '001112012' },
  before: (step) => [show(`steam${step}`, 0.3), ...(step === 9 ? [show('landline'), bump('landline')] : [])],
  acts: {
    9: { on: 'landline', line: 'rings', insists: true, runs: [shake('landline'), effect('phone'), shake('nv_shouji')] },
  },
  right: ({ step }) => tempted('nv', step),
  wrong: ({ step }) => tempted('nan', step),
  won: [effect('phone'), cutTo('closing')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
