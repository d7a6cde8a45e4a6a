import { effect, hide, type PileOptions, show, together } from '../../../common/drag/index.ts';

/** A tub tells whose it is, but two squirt ink, two bring their own house, and one has to count feet and towels. When all of them lie in theirs, she takes the largest one herself. */
export default {
  deals: 'open',
  dis: 70,
  // Where one crab goes, the others go, sideways.
  groups: { crabs: [48, 49, 50] },
  follow: ['crabs'],
  closing: [effect('splash'), together(hide(['owner', 'boots', 'seal', 'crabStick', 'timeClock']), show('spa', 0.3))],
} satisfies PileOptions;
