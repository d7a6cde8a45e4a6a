import {
  cutTo,
  effect,
  hide,
  land,
  loop,
  MIRRORED,
  moveTo,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** Each slip is clipped to the last one; in the end the chain reaches the ground, and she climbs down to an ice cream. */
export default {
  talkSpeed: 10 / 1.5,
  before: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [i + 2, [effect('creak'), moveTo('map', { angle: i % 2 ? 1.2 : -1.2 }, 0.7)]]),
  ),
  score: MIRRORED,
  // No word helps where there is nothing to write with.
  acts: { 3: { on: 'earPen', line: 'e3', runs: [hide('earPen'), effect('pop')] } },
  right: ({ rights }) => [show('cord'), land(`day${rights}`, 'click'), strike('man', undefined, 'shock')],
  wrong: [strike('girl', 'pen', 'bonk')],
  won: [cutTo('ground')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
