/** Degrees by which each of them lies in the sand: heads and feet in all directions. */
export const TURNS: Readonly<Record<number, number>> = {
  2: 78,
  3: -84,
  7: 96,
  9: -72,
  10: 84,
  13: -98,
  15: 74,
  16: -80,
  18: 100,
  19: -76,
  22: 86,
  24: -94,
};
