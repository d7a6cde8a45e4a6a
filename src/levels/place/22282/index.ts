import { finishes, type PagedOptions } from '../../../common/place/index.ts';

/** Seven ages of one man, and what becomes of each. */
export default {
  ends: finishes(['laugh', 'cry', 'kiss', 'snore', 'coin', 'splash', 'laugh']),
} satisfies PagedOptions;
