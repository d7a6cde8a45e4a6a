import {
  bump,
  cutTo,
  effect,
  fill,
  hide,
  land,
  loop,
  pause,
  play,
  type ReplyDuelOptions,
  shake,
  show,
  strike,
} from '../../../common/word/index.ts';

/** What is new on the glass when somebody is called: twice the next one has run into it as well, and rubs their head on the bench. */
const PRINTS: Readonly<Record<number, readonly string[]>> = {
  1: ['nose1'],
  2: ['nose2'],
  3: ['nose3', 'nose4'],
  5: ['nose5', 'nose6'],
  7: ['nose7'],
  8: ['nose8'],
};

/** Whoever is called gets up from the bench, and sits down again with a plaster. Each print stays, and in the end they are a face. */
const next = (step: number) => [
  ...(step > 1 ? [hide([`ren${step - 1}`, 'gag']), show([`seat${step - 1}`, `plaster${step - 1}`])] : []),
  hide(`seat${step}`),
  show(`ren${step}`, 0.2),
  ...(PRINTS[step] ?? []).flatMap((print, later) => [
    effect('bonk'),
    show(print, 0.2),
    bump(print),
    ...(later ? [bump(`seat${step + 1}`), pause(0.2), shake(`seat${step + 1}`)] : []),
  ]),
];

export default {
  score: fill(6, '信够6个就行'),
  looks: { boy: '01020131' },
  before: next,
  right: [effect('pop'), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: ({ step }) => [strike(`ren${step}`), land('gag')],
  won: [effect('glass'), cutTo('ward')],
  lost: [loop('ren8', 'sulk')],
} satisfies ReplyDuelOptions;
