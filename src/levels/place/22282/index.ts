import { effect, finishes, type PagedOptions, show } from '../../../common/place/index.ts';

/** Seven ages of one man, and what becomes of each. */
export default {
  ends: {
    ...finishes(['laugh', 'cry', 'kiss', 'snore', 'coin', 'splash']),
    // His wish comes true before he says it.
    '7-1': [effect('laugh'), show('page6/winIcon', 0.2)],
  },
} satisfies PagedOptions;
