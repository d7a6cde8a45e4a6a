/** Five steps to sit on, the youngest at the top: where the seats stand, and how high each is. */
import type { XY } from '../../../common/drag/index.ts';

const ROWS = [
  [1, 2, 3],
  [4, 42, 5],
  [6, 7, 8],
  [9, 10, 11],
  [12, 13],
];
/** From one step to the next, and the foot of the uppermost seats. */
export const STEP = 196;
export const TOP = 302;

export const SEATS = ROWS.flatMap((ids, row) =>
  ids.map((id, i) => ({ id, row, at: [(i - (ids.length - 1) / 2) * 226, TOP - row * STEP] as XY })),
);
