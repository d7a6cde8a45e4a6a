import { effect, hide, type PileOptions, show, together } from '../../../common/drag/index.ts';

/** A tub tells whose it is. When all of them lie in theirs, she takes the largest one herself. */
export default {
  deals: 'open',
  dis: 70,
  closing: [effect('splash'), together(hide(['owner', 'boots', 'seal', 'crabStick', 'timeClock']), show('spa', 0.3))],
} satisfies PileOptions;
