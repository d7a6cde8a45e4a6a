/** Twelve posts in the house, by the feet of whoever stands there. */
export const SCALE = 0.42;
/** How high the floors lie, from above. */
export const FLOORS = [104, -100, -322] as const;
const [UPPER, MIDDLE, GROUND] = FLOORS;

export const POSTS: readonly { id: number; at: readonly [x: number, y: number] }[] = [
  { id: 9, at: [-232, UPPER] },
  { id: 16, at: [-150, UPPER] },
  { id: 4, at: [142, UPPER] },
  { id: 5, at: [322, UPPER] },
  { id: 2, at: [-232, MIDDLE] },
  { id: 10, at: [-46, MIDDLE] },
  { id: 3, at: [142, MIDDLE] },
  { id: 8, at: [326, MIDDLE] },
  { id: 6, at: [-224, GROUND] },
  { id: 11, at: [-128, GROUND] },
  { id: 1, at: [124, GROUND] },
  { id: 7, at: [342, GROUND] },
];
