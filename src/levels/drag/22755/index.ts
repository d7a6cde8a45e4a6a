import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** Three stones may crouch in each other's places. One of them has not noticed that it is over. */
export default {
  deals: 'open',
  closing: [effect('applause'), pause(0.4), show('after', 0.6)],
} satisfies PileOptions;
