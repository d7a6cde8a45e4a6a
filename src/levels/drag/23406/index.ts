import { effect, hide, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** The cloud comes down the road like a bus; then it drives on. */
export default {
  deals: 'open',
  patient: true,
  before: 3.5,
  AllTime: 600,
  closing: [pause(0.5), hide('cloud', 0.6), show('sun', 0.5), effect('star')],
} satisfies PileOptions;
