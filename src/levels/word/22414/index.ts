import {
  cutTo,
  effect,
  loop,
  MIRRORED,
  moveBy,
  pause,
  type ReplyDuelOptions,
  strike,
} from '../../../common/word/index.ts';

/** It buzzes from one ear to the other, and has grown a little each time. */
const buzzes = (step: number) => [
  moveBy('wenzi', { x: step % 2 ? -74 : 74, y: step % 2 ? 20 : -20, scale: 0.05 }, 0.4),
];

/** A clap lands on whomever the mosquito has just chosen. In the end it is one of the family. */
export default {
  opening: [pause(1)],
  looks: { boy: '012345678', girl: '012313210' },
  acts: { 9: { on: 'shade', line: 'e9', insists: true, runs: [effect('cloth'), moveBy('shade', { y: -66 }, 0.25)] } },
  before: (step) => (step > 1 && step < 9 ? buzzes(step) : []),
  score: MIRRORED,
  right: [strike('boy', 'hand', 'slap')],
  wrong: [strike('girl', 'hand', 'slap')],
  won: [cutTo('pillow'), effect('heart')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
