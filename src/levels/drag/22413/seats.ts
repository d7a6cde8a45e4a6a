/** Four steps to sit on, the youngest at the top: where the seats stand, and how high each is. */
import type { XY } from '../../../common/drag/index.ts';

const ROWS = [
  [1, 2, 5, 10],
  [3, 42, 6],
  [7, 8, 4, 9],
  [12, 11, 13],
];
/** Somebody older has sat down there, and what told whose seat it is lies at his feet. */
export const TAKEN: readonly number[] = [1, 2, 5, 10, 3];
/** From one step to the next, and the foot of the uppermost seats. */
export const STEP = 162;
export const TOP = 165;

export const SEATS = ROWS.flatMap((ids, row) =>
  ids.map((id, i) => ({ id, row, at: [(i - (ids.length - 1) / 2) * 176, TOP - row * STEP] as XY })),
);
