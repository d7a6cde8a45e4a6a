/** Five monsters are two things on top of each other: who stands below, who above, where, and on which boards. */
const [SHELF, FLOOR] = [-6, -211];
export const STACKS: readonly (readonly [below: number, above: number, x: number, boards: number])[] = [
  [12, 8, -284, SHELF],
  [9, 5, -94, SHELF],
  [3, 2, 96, SHELF],
  [11, 7, 284, SHELF],
  [10, 4, -280, FLOOR],
];
/** How high each of them is; the shadows are as large as the things. */
export const HEIGHTS: Readonly<Record<number, number>> = {
  12: 168,
  8: 126,
  9: 178,
  5: 136,
  3: 160,
  2: 124,
  11: 186,
  7: 96,
  10: 78,
  4: 74,
};
/** So far one sinks into the other. */
const SINKS = 12;
/** The middle of each. */
export const MIDDLES: Readonly<Record<number, readonly [x: number, y: number]>> = Object.fromEntries(
  STACKS.flatMap(([below, above, x, boards]) => {
    const [low = 0, high = 0] = [HEIGHTS[below], HEIGHTS[above]];
    return [
      [below, [x, boards + low / 2]],
      [above, [x, boards + low + high / 2 - SINKS]],
    ] as const;
  }),
);
