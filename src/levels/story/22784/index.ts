import type { DancersOptions } from './DancersLevel.ts';

/** Looks of a dancer's head. */
const [calm, shy, laugh, asleep, awake, crying, sour] = [0, 1, 2, 3, 4, 5, 6];

/** In two rows, the other way round, in an arch, and in pairs for the lemonade. */
export default {
  rounds: [
    { all: calm, one: calm, late: 0.3 },
    {
      all: shy,
      one: laugh,
      stands: [90, -90, 90, -90, 90, -90].map((up) => [0, up] as const),
      step: { high: 34, lean: 4 },
      // Who is glad forgets to be a swan.
      odd: { high: 74, lean: 14 },
    },
    {
      all: asleep,
      one: awake,
      dark: true,
      stands: [0, -30, 110, 20, 60, -90].map((up) => [0, up] as const),
      step: { high: 10, lean: 18 },
    },
    {
      all: calm,
      one: calm,
      drinks: [sour, crying],
      stands: [0, 0, 60, -30, 0, 0].map((up) => [0, up] as const),
    },
  ],
  stands: [
    [62, 0],
    [6, 34],
    [0, -10],
    [-6, 0],
    [0, 0],
    [-50, 10],
  ],
} satisfies DancersOptions;
