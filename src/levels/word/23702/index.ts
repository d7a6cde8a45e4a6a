import { effect, loop, pause, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** What one mother likes and the other does not, he gets in the ear. */
export default {
  right: [
    effect('heart'),
    loop('nv1', 'cheer'),
    loop('nv2', 'cheer'),
    pause(0.9),
    loop('nv1', 'idle'),
    loop('nv2', 'idle'),
  ],
  wrong: [strike('nan', 'shouji', 'phone')],
  won: [loop('nan', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
