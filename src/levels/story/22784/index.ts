import type { DancersOptions } from './DancersLevel.ts';

/** Looks of a dancer's head. */
const [calm, happy, laugh, asleep, awake, crying, sour] = [0, 1, 2, 3, 4, 5, 6];

export default {
  rounds: [
    { all: calm, one: calm, late: 0.4 },
    { all: happy, one: laugh },
    { all: asleep, one: awake, dark: true },
    { all: calm, one: calm, drinks: [sour, crying] },
  ],
} satisfies DancersOptions;
