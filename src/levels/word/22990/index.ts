import {
  cutTo,
  effect,
  hide,
  land,
  loop,
  MIRRORED,
  moveBy,
  moveTo,
  type ReplyDuelOptions,
  show,
  strike,
  together,
} from '../../../common/word/index.ts';

/** Each slip is clipped to the last one; in the end the chain reaches the ground, and she climbs down to an ice cream. */
export default {
  talkSpeed: 10 / 1.5,
  before: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [
      i + 2,
      [
        effect('creak'),
        ...(i === 7 ? [show('night', 0.5)] : []),
        // Up on one side, down on the other.
        together(
          moveTo('map', { angle: i % 2 ? 1.6 : -1.6 }, 0.9),
          moveBy('map', { y: i % 2 ? 26 : -26 }, 0.9),
          moveBy('next1', { y: i % 2 ? -120 : 120 }, 0.9),
          moveBy('next2', { y: i % 2 ? 120 : -120 }, 0.9),
        ),
      ],
    ]),
  ),
  score: MIRRORED,
  // No word helps where there is nothing to write with.
  acts: {
    3: { on: 'earPen', line: 'e3', runs: [hide('earPen'), effect('pop')] },
    // Where it is too dark for today to count, it gets light again.
    9: { on: 'lamp', line: 'e9', insists: true, runs: [effect('click'), hide('night'), show('lit', 0.1)] },
  },
  right: ({ rights }) => [show('cord'), land(`day${rights}`, 'click'), strike('man', undefined, 'shock')],
  wrong: [strike('girl', 'pen', 'bonk')],
  won: [cutTo('ground')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
