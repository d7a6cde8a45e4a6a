import { bump, effect, loop, play, type ReplyDuelOptions, show } from '../../../common/word/index.ts';

/** Whoever loses a round hears the other one's end of the line. */
export default {
  right: [effect('phone'), bump('shouji'), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: [effect('phone'), bump('shouji'), play('girl', 'hit'), loop('girl', 'idle')],
  won: [show('kettle'), effect('bubbles'), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
