/** Who stands where under the tree, by their feet; those behind come first. */
type Stand = readonly [x: number, y: number];

export const STANDS: readonly (readonly [id: number, at: Stand, scale: number])[] = [
  [2, [-206, 196], 0.44],
  [3, [-46, -34], 0.46],
  [8, [30, -24], 0.46],
  [1, [100, -34], 0.46],
  [6, [-322, -84], 0.48],
  [7, [-232, -70], 0.48],
  [11, [338, -120], 0.48],
  [4, [-322, -286], 0.48],
  [12, [-226, -336], 0.48],
  [14, [-50, -338], 0.5],
  [10, [66, -336], 0.46],
  [9, [192, -280], 0.54],
  [13, [318, -338], 0.48],
];

/** What all of them point at. */
export const BOARD: Stand = [24, -62];

/** Half as high as a place. */
export const MIDDLE = 42;
