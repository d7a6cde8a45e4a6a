import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** Three penguins fit into each other's holes. The giraffe has an itch that only one can reach. */
export default {
  deals: 'open',
  patient: true,
  before: 3.5,
  closing: [pause(1), effect('sneak'), show('neck', 0.3)],
} satisfies PileOptions;
