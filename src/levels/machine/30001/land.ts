/** The ground of the five scenes: blocks from left to right, each with the height of its surface. */
export type Block = readonly [left: number, right: number, top: number];

export const LAND: readonly (readonly Block[])[] = [
  [
    [-520, -130, -120],
    [130, 520, -120],
  ],
  [
    [-520, -190, 110],
    [110, 520, -230],
  ],
  [
    [-520, -230, -150],
    [-46, 40, -80],
    [230, 520, -150],
  ],
  [[-520, 520, -170]],
  [
    [-520, -70, -90],
    [60, 520, -270],
  ],
];
