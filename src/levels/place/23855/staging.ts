/** Who stands behind the bench: where his foot is and how large. The second and the fifth take a place that has become free. */
export const PLACES: readonly (readonly [x: number, y: number, scale: number])[] = [
  [232, 626, 0.86],
  [232, 626, 0.86],
  [412, 622, 0.86],
  [608, 626, 0.86],
  [608, 626, 0.86],
  [778, 622, 0.86],
];
export const BENCH = [514, 660] as const;
