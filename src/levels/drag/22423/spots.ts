/** Six couples dance at a time, and the light goes out twice. Grandfather and grandmother come with the second half. */
export const WAVES: readonly (readonly number[])[] = [
  [24, 25, 26, 27, 28, 30],
  [31, 29, 32, 33, 34, 35],
];

/** Where each of the six dances. */
export const SPOTS: readonly (readonly [x: number, y: number])[] = [
  [-184, 312],
  [178, 300],
  [-192, 102],
  [184, 90],
  [-180, -108],
  [188, -122],
];
