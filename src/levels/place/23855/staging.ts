/** Who stands behind the bench, from left to right, where its foot is and how large: two rows, so that every face is seen. */
export const PLACES: readonly (readonly [x: number, y: number, scale: number])[] = [
  [232, 626, 0.86],
  [322, 500, 0.72],
  [412, 622, 0.86],
  [608, 626, 0.86],
  [692, 500, 0.72],
  [778, 622, 0.86],
];
export const BENCH = [514, 660] as const;
