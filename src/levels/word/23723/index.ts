import {
  bump,
  cutTo,
  effect,
  fill,
  hide,
  land,
  loop,
  play,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** Whoever is called gets up from the bench, and sits down again with a plaster. Each print stays, and in the end they are a face. */
const next = (step: number) => [
  ...(step > 1 ? [hide([`ren${step - 1}`, 'gag']), show([`seat${step - 1}`, `plaster${step - 1}`])] : []),
  hide(`seat${step}`),
  effect('bonk'),
  show([`ren${step}`, `nose${step}`], 0.2),
  bump(`nose${step}`),
];

export default {
  score: fill(5, '梅诗信了'),
  looks: { boy: '01020131' },
  before: next,
  right: [effect('pop'), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: ({ step }) => [strike(`ren${step}`), land('gag')],
  won: [effect('glass'), cutTo('ward')],
  lost: [loop('ren8', 'sulk')],
} satisfies ReplyDuelOptions;
