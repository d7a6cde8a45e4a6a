import { cutTo, effect, hide, type StripOptions, show, swap } from '../../../common/drag/index.ts';

/** The smell of the soup has reached somebody in the lane. */
const reaches = (who: number) => [show([`smell${who}`, `turned${who}`], 0.3)];

/** A recipe without a single number, and it is cooked word by word as it stands there: salt on grandfather, first a dance. */
export default {
  // As somebody of eight has copied it.
  sits: { 1: [12], 4: [11], 5: [7], 10: [9] },
  runs: {
    1: [hide('meat', 0.3)],
    2: reaches(0),
    4: [hide('bath', 0.3), effect('splash'), ...reaches(1)],
    6: [effect('cat')],
    7: [effect('wind')],
    8: [effect('knock'), ...reaches(3)],
    9: [effect('till')],
    10: [swap('dances', 'tastes'), show('nods', 0.3), effect('eat'), ...reaches(2)],
    11: [effect('gasp')],
  },
  touchMoveOffset: 0,
  closing: [effect('crowd'), cutTo('kitchen')],
  deductTime: 0,
} satisfies StripOptions;
