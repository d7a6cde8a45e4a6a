import { effect, moveBy, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** One man, six trades, one minute. */
export default {
  ends: { 1: [effect('train')] },
  closing: [effect('train'), moveBy('train', { x: -620 }, 1.2), show('driver', 0.2), say('driver')],
} satisfies PagedOptions;
