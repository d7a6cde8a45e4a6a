import {
  cutTo,
  effect,
  hide,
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
  looks: { girl: '012345678', mon: '012345678' },
  // He has brought his own bowl.
  before: { 8: [show('caller', 0.2), effect('knock')], 9: [hide('caller', 0.2)] },
  right: ({ step }) => [...eats(step), play('mon', 'hit'), loop('mon', 'idle')],
  wrong: ({ step }) => [...eats(step), strike('girl', 'spoon')],
  won: [cutTo('stays')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
