/** Where everything stands in the showcase: four glass boards on each side of whoever looks in. */
import type { XY } from '../../../common/drag/index.ts';

/** Height of the boards, from the highest, and how far the middle of a thing is above them. */
export const BOARDS = [326, 164, 2, -160] as const;
export const UP = 48;
export const COLUMNS = [-306, -174, 174, 306] as const;

const ROWS = [
  [1, 2, 3, 4],
  [5, 6, 7, 8],
  [9, 10, 11, 12],
  [13, 14, 15],
];
export const PLACES: readonly (readonly [id: number, at: XY])[] = ROWS.flatMap((row, r) =>
  row.map((id, c) => [id, [COLUMNS[c] ?? 0, (BOARDS[r] ?? 0) + UP]] as const),
);
/** Where he put them in the dark. */
export const WRONG: Readonly<Record<number, number>> = {
  1: 8,
  8: 10,
  10: 14,
  14: 12,
  12: 2,
  2: 5,
  5: 1,
  4: 6,
  6: 15,
  15: 9,
  9: 4,
  // These four have feet, and have only got into each other's places.
  3: 13,
  13: 7,
  7: 11,
  11: 3,
};
