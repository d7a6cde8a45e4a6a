import { hide, loop, moveBy, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** The teacher's chalk flies at whoever loses the round. */
export default {
  right: [moveBy('worm', { x: 15 }, 0.3), strike('boy', 'chalk', 'pop')],
  wrong: [moveBy('worm', { x: -15 }, 0.3), strike('girl', 'chalk', 'pop')],
  won: [hide('worm'), show('cocoon'), loop('girl', 'cheer'), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
