import {
  bump,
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

/** Eight patients, one after the other, and each print stays on the glass; the ninth patient is the door. */
const next = (step: number) => [
  ...(step > 1 ? [hide(`ren${step - 1}`, 0.2)] : []),
  effect('bonk'),
  show(`ren${step}`, 0.2),
  show(`nose${step}`, 0.2),
  bump(`nose${step}`),
];

const NOSES = [1, 2, 3, 4, 5, 6, 7, 8].map((step) => `nose${step}`);

export default {
  score: fill(5, '梅诗信了'),
  looks: { boy: '01020131' },
  before: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((step) => [step, next(step)])),
  right: [effect('pop'), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: ({ step, wrongs }) => [strike(`ren${step}`), land(`plaster${wrongs}`)],
  won: [hide(['ren8', 'board', ...NOSES]), show('men'), effect('glass'), loop('boy', 'cheer')],
  lost: [loop('ren8', 'sulk')],
} satisfies ReplyDuelOptions;
