import {
  bump,
  effect,
  land,
  loop,
  moveBy,
  type ReplyDuelOptions,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Whoever is blamed comes in person. With each round the homework looks further out of the bag; in the end there are two. */
export default {
  looks: { boy: '01230143', ma: '01010233', girl: '01201021' },
  before: (step) => [...(step < 6 ? [land(`witness${step}`)] : []), ...(step === 7 ? [bump('boy')] : [])],
  right: ({ step }) => [
    ...(step === 8 ? [wear('girl', 'whole', 3)] : []),
    moveBy('homework', { y: 8 }, 0.2),
    strike('boy', 'chalk', 'pop'),
  ],
  wrong: [strike('girl', 'excuse', 'pop')],
  won: [show('books'), effect('pop')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
