/** Who stands where under the tree, by their feet; those behind come first. */
type Stand = readonly [x: number, y: number];

export const STANDS: readonly (readonly [id: number, at: Stand, scale: number])[] = [
  [2, [-262, 196], 0.4],
  [3, [-56, -34], 0.46],
  [8, [28, -26], 0.46],
  [1, [112, -34], 0.46],
  [6, [-322, -84], 0.48],
  [7, [-232, -70], 0.48],
  [11, [326, -112], 0.5],
  [4, [-318, -336], 0.5],
  [12, [-212, -342], 0.5],
  [14, [-96, -336], 0.54],
  [10, [92, -342], 0.5],
  [9, [206, -340], 0.5],
  [13, [318, -338], 0.5],
];

/** What all of them point at. */
export const BOARD: Stand = [24, -62];

/** Half as high as a place. */
export const MIDDLE = 42;
