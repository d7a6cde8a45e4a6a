/** What the winter of one is good for, and what the other one has in its place. */
export const PARCELS = [
  [38, 45],
  [43, 49],
  [53, 37],
  [52, 50],
  [48, 44],
  [46, 42],
  [47, 40],
  [36, 35],
  [51, 34],
  [41, 39],
] as const;
