import type { XY } from '../../../common/drag/index.ts';

const row = (xs: readonly number[], y: number): XY[] => xs.map((x) => [x, y]);

/** Fourteen places round the long table, clockwise from the middle of its far side. */
export const SEATS: readonly XY[] = [
  ...row([0, 100, 200], 196),
  ...row([316], 110),
  ...row([316], 0),
  ...row([200, 100, 0, -100, -200], -84),
  ...row([-316], 0),
  ...row([-316], 110),
  ...row([-200, -100], 196),
];
