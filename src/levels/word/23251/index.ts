import { loop, type ReplyDuelOptions, strike, wear } from '../../../common/word/index.ts';

/** She has hired somebody to say it for her. */
export default {
  before: Object.fromEntries([2, 3, 4, 5, 6].map((step) => [step, [wear('girl', 'whole', step - 1)]])),
  answering: [loop('man', 'cheer')],
  right: [loop('man', 'idle'), strike('boy', 'coin', 'coin')],
  wrong: [loop('man', 'idle'), strike('girl', 'coin', 'coin')],
  won: [loop('girl', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
