import { effect, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** Three crabs are as good as each other. In the end they have it in writing. */
export default {
  deals: 'open',
  patient: true,
  before: 3.5,
  closing: [pause(0.4), show('notice', 0.2), effect('tada')],
} satisfies PileOptions;
