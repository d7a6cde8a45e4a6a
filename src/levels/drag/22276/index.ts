import { effect, hide, type PileOptions, show } from '../../../common/drag/index.ts';

/** No outlines: everybody knows where a tie goes. The sparrows are impressed. */
export default {
  again: true,
  dis: 85,
  closing: [hide(['bird1', 'bird2', 'bird3']), effect('bird'), show('queue')],
} satisfies PileOptions;
