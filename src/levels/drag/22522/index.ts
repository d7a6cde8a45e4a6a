import { effect, type PileOptions, show } from '../../../common/drag/index.ts';

/** Three crabs are as good as each other. In the end they have it in writing. */
export default {
  deals: 'open',
  closing: [show('notice', 0.2), effect('tada')],
} satisfies PileOptions;
