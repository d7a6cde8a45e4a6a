import { cutTo, effect, type StripOptions, show, swap } from '../../../common/drag/index.ts';

/** The smell of the soup has reached somebody in the lane. */
const reaches = (who: number) => [show(`smell${who}`, 0.3), swap(`away${who}`, `turned${who}`)];

/** A recipe without a single number. */
export default {
  // As somebody of eight has copied it.
  sits: { 1: [12], 4: [11], 5: [7], 10: [9] },
  runs: {
    2: reaches(0),
    4: reaches(1),
    6: [effect('cat')],
    7: [effect('wind')],
    8: [effect('knock'), ...reaches(3)],
    9: [effect('till')],
    10: [effect('eat'), ...reaches(2)],
    11: [effect('gasp')],
  },
  touchMoveOffset: 0,
  closing: [effect('crowd'), cutTo('kitchen')],
  deductTime: 0,
} satisfies StripOptions;
