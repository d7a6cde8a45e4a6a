import { effect, fill, loop, pause, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** One of them gets the easy questions, the other those without an answer. */
export default {
  score: fill(7, '默契'),
  tricks: [2, 4, 6, 8, 10],
  right: [effect('right'), loop('man', 'cheer'), pause(0.7), loop('man', 'idle')],
  wrong: ({ step }) => [strike(step % 2 ? 'man' : 'girl', 'candy', 'pop')],
  won: [loop('man', 'cheer'), loop('girl', 'cheer')],
  lost: [loop('man', 'sulk')],
} satisfies ReplyDuelOptions;
