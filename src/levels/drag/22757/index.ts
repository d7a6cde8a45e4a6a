import { bump, cutTo, effect, hide, type PileOptions, type Step } from '../../../common/drag/index.ts';

const lights = (...homes: readonly number[]): Step[] => homes.map((id) => hide(`dark${id}`, 0.3));

/**
 * Five windows are dark: one hears what is the matter there, or hangs a star over the neighbour's roof, whose light falls in.
 * Somebody would not find his glasses in the dark: they come last, and he finds them.
 */
export default {
  deals: 'open',
  heap: 0.74,
  dis: 100,
  needs: { 6: [1, 5, 8, 9, 12, 14, 15] },
  runs: {
    1: lights(8),
    8: lights(8, 5),
    5: lights(5),
    15: lights(9),
    9: lights(9),
    14: lights(12),
    12: lights(12, 6),
    6: lights(6),
  },
  closing: [effect('twinkle'), cutTo('found'), bump('glasses')],
} satisfies PileOptions;
