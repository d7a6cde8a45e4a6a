import { effect, loop, moveBy, type ReplyDuelOptions, strike, wear } from '../../../common/word/index.ts';

/** The page lets the ruler come down on the loser's desk. */
export default {
  talkSpeed: 10 / 1.5,
  looks: { girl: '012345678' },
  before: { 7: [moveBy('boy', { angle: -16 }, 0.4)] },
  right: [strike('oldMan', 'ruler', 'slap', 'desk1')],
  wrong: [strike('girl', 'ruler', 'slap', 'desk2')],
  won: [wear('girl', 'whole', 9), wear('oldMan', 'whole', 9), effect('snore')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
