import { effect, hide, type PileOptions, type Rule, remark, show, together } from '../../../common/drag/index.ts';

/** A tub tells whose it is, but two squirt ink, two bring their own house, and one has to count feet and towels. When all of them lie in theirs, she takes the largest one herself. */
export default {
  deals: 'open',
  dis: 70,
  // Neither of them works here, and both want to be tried.
  rules: ['seal', 'crabStick'].map((on): Rule => ({ on, do: 'drop', again: true, runs: [remark(on)] })),
  closing: [effect('splash'), together(hide(['owner', 'boots', 'seal', 'crabStick', 'timeClock']), show('spa', 0.3))],
} satisfies PileOptions;
