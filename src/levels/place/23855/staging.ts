/** Who leans on the bench, from left to right, and where its foot is. */
export const PLACES: readonly (readonly [x: number, y: number])[] = [
  [258, 604],
  [342, 622],
  [426, 600],
  [606, 616],
  [690, 602],
  [770, 620],
];
export const BENCH = [514, 660] as const;
