import { effect, hide, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** No outlines: everybody knows where a tie goes. The sparrows are impressed. */
export default {
  again: true,
  dis: 85,
  closing: [pause(0.5), hide(['bird1', 'bird2', 'bird3']), effect('bird'), show('queue')],
  before: 0.5,
  delay: 3,
} satisfies PileOptions;
