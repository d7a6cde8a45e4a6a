import { effect, hearts, hide, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** One of six or seven lines goes on with the song: the one that rhymes, and is about what the fans hold up. */
export default {
  score: hearts(3),
  before: (step) => [...(step > 1 ? [hide(`cue${step - 1}`)] : []), show(`cue${step}`, 0.2)],
  answering: [loop('boy', 'cheer')],
  right: [loop('boy', 'idle'), effect('applause')],
  wrong: [loop('boy', 'idle'), strike('boy', 'foot', 'bonk')],
  won: [loop('crowd', 'cheer'), loop('girl', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
