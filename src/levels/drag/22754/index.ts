import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Three penguins fit into each other's holes. The giraffe has an itch that only one can reach. */
export default {
  deals: 'open',
  closing: [effect('sneak'), show('neck', 0.3)],
} satisfies PileOptions;
