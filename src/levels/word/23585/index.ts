import { effect, fill, hide, loop, moveBy, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** After the second favour she comes back in a rider's vest. */
export default {
  score: fill(7, '先问一句'),
  before: Object.fromEntries(
    Array.from({ length: 9 }, (_, i) => [
      i + 1,
      [
        ...(i === 2 ? [moveBy('girl', { x: 260 }, 0.3), hide('girl'), show('girl2'), effect('brake')] : []),
        show(`favour${i + 1}`, 0.2),
      ],
    ]),
  ),
  right: ({ step }) => [hide(`favour${step}`, 0.2), strike('man', 'parcel')],
  wrong: ({ step }) => [strike(step < 3 ? 'girl' : 'girl2', 'parcel')],
  won: [loop('man', 'cheer')],
  lost: [loop('girl2', 'sulk')],
} satisfies ReplyDuelOptions;
