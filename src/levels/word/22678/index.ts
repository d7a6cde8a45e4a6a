import {
  cutTo,
  effect,
  loop,
  MIRRORED,
  play,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** Whatever is said, another bowl stands before him after each round. */
const eats = (round: number) => [show(`bowl${round}`), effect('eat')];

export default {
  score: MIRRORED,
  right: ({ step }) => [...eats(step), play('mon', 'hit'), loop('mon', 'idle')],
  wrong: ({ step }) => [...eats(step), strike('girl', 'spoon')],
  won: [cutTo('stays')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
