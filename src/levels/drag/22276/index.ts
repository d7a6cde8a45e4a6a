import { cutTo, effect, hide, moveBy, type PileOptions, type Step, swap } from '../../../common/drag/index.ts';

/** One after the other leaves the meeting and takes a seat on the fence. */
const leaves = (i: number): Step[] => [effect('bird'), swap(`bird${i}`, `seat${i}`)];

/** The sleeves are full: no jacket goes on before a whistle has called the meeting to the fence, and none before the tie. */
export default {
  again: true,
  dis: 85,
  needs: { 1: [4, 2], 5: [4], 6: [1], 10: [4], 12: [1], 13: [1] },
  runs: {
    3: [moveBy('nest', { y: 62 }, 0.3)],
    4: [...[1, 2, 3, 4].flatMap(leaves), hide('agenda', 0.2)],
    9: [hide('sock')],
  },
  closing: [effect('bird'), cutTo('hired')],
} satisfies PileOptions;
