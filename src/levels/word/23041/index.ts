import {
  bump,
  effect,
  fill,
  hide,
  loop,
  play,
  type ReplyDuelOptions,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Only what is meant for her wakes her up. */
export default {
  score: fill(11, '清醒值'),
  before: { 5: [show('message', 0.2), effect('message')], 6: [hide('message')] },
  right: ({ rights }) => [
    effect('heart'),
    wear('nvyou', 'whole', rights === 11 ? 4 : rights % 4),
    bump('nvyou'),
    play('boy', 'hit'),
    loop('boy', 'idle'),
  ],
  wrong: [strike('girl', 'stamp', 'thunder')],
  won: [hide('nvyou'), show('awake'), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
