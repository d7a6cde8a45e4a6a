import { cutTo, effect, loop, moveBy, pause, type ReplyDuelOptions, strike, wear } from '../../../common/word/index.ts';

/** Praise lifts him off the ground, round by round; the word for money lets the air out again. */
export default {
  looks: { boy: '012345', girl: '010203', man: '012012' },
  // The money that he says he has not got is in his pocket from the start.
  opening: [wear('boy', 'ball1', 1), pause(1)],
  before: Object.fromEntries([3, 4, 5, 6].map((step) => [step, [wear('boy', `ball${step - 1}`, 1)]])),
  answering: [loop('man', 'cheer')],
  // After the last song all the coins come at once.
  right: ({ step }) => [
    loop('man', 'idle'),
    ...(step < 6 ? [strike('boy', 'coin', 'coin'), moveBy('boy', { y: 15 }, 0.5)] : []),
  ],
  wrong: [loop('man', 'idle'), strike('girl', 'coin', 'coin'), moveBy('boy', { y: -8 }, 0.2)],
  won: [cutTo('rain'), effect('coin')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
