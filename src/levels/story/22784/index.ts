import type { DancersOptions } from './DancersLevel.ts';

/** Looks of a dancer's head. */
const [calm, happy, laugh, asleep, awake, crying, sour] = [0, 1, 2, 3, 4, 5, 6];

/** In a row, in two rows, in an arch, and in pairs for the lemonade. */
export default {
  rounds: [
    { all: calm, one: calm, late: 0.4 },
    {
      all: happy,
      one: laugh,
      stands: [0, 1, 0, 1, 0, 1].map((back) => [0, back * 84] as const),
      step: { high: 48, lean: 4 },
    },
    {
      all: asleep,
      one: awake,
      dark: true,
      stands: [0, 48, 84, 84, 48, 0].map((up) => [0, up] as const),
      step: { high: 10, lean: 18 },
    },
    {
      all: calm,
      one: calm,
      drinks: [sour, crying],
      stands: [8, -8, 8, -8, 8, -8].map((x, i) => [x, i === 2 || i === 3 ? 56 : 0] as const),
    },
  ],
} satisfies DancersOptions;
