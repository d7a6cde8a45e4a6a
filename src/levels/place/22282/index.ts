import { ActsLevel, effect, finishes, type PagedOptions, pause, show, swap } from '../../../common/place/index.ts';
import { MINDS } from './minds.ts';

/** Seven ages of one man, and what becomes of each. */
const options: PagedOptions = {
  // A badge is pinned on a shirt and a ring given in a suit; the line goes through the eye before the fish comes, and the fish into its bag.
  needs: { 48: ['45'], 62: ['61'], 69: ['73'], 72: ['69', '71'] },
  does: Object.fromEntries(MINDS.flat().map(([thing]) => [thing, [swap(`mind${thing}`, `glad${thing}`)]])),
  ends: {
    // Time to read what they say to the last thing.
    ...Object.fromEntries(
      Object.entries(finishes(['laugh', 'cry', 'kiss', 'snore', 'coin', 'splash'])).map(([page, steps]) => [
        page,
        [pause(0.8), ...steps],
      ]),
    ),
    // His wish comes true before he says it.
    '7-1': [effect('laugh'), show('page6/winIcon', 0.2)],
  },
};

export default class Level22282 extends ActsLevel {
  override options = options;
}
