import { cutTo, effect, hide, moveBy, type PileOptions, type Step, swap } from '../../../common/drag/index.ts';

/** One after the other leaves the meeting and takes a seat on the fence. */
const leaves = (i: number): Step[] => [effect('bird'), swap(`bird${i}`, `seat${i}`)];

/** No outlines: everybody knows where a tie goes. The sparrows are impressed, and apply. */
export default {
  again: true,
  dis: 85,
  runs: {
    2: leaves(1),
    3: [moveBy('nest', { y: 62 }, 0.3)],
    5: [hide('agenda')],
    6: leaves(2),
    8: leaves(3),
    9: [hide('sock')],
    7: leaves(4),
  },
  closing: [effect('bird'), cutTo('hired')],
} satisfies PileOptions;
