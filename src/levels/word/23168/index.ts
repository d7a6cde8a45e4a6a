import {
  bump,
  cutTo,
  effect,
  hearts,
  hide,
  loop,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** One of six or seven lines goes on with the song: the one that rhymes, and is about what the fans hold up (three times a stranger does, too); the last one they sing themselves. */
export default {
  score: hearts(3),
  before: (step) => [
    ...(step > 1 ? [hide(`cue${step - 1}`)] : []),
    show(`cue${step}`, 0.2),
    ...([7, 10, 12].includes(step) ? [hide(`other${step - 1}`)] : []),
    ...([6, 9, 11].includes(step) ? [show(`other${step}`, 0.2)] : []),
  ],
  acts: { 13: { on: 'hall', line: 'chorus', insists: true, runs: [bump('crowd')] } },
  answering: [loop('boy', 'cheer')],
  // Whoever hears a line that is right joins in.
  right: ({ rights }) => [loop('boy', 'idle'), show(`stick${rights}`, 0.2), effect('applause')],
  wrong: [loop('boy', 'idle'), strike('boy', 'foot', 'bonk')],
  won: [cutTo('asked', 0.2)],
  lost: [loop('boy', 'sulk'), hide('crowd', 0.6), hide('far', 0.6)],
} satisfies ReplyDuelOptions;
