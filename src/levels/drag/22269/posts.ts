/** Twelve posts on three floors of the lobby, by the feet of whoever stands there. */
export const SCALE = 0.4;
/** How high the upper floors lie, and the ground. */
export const FLOORS = [130, -84, -300] as const;
const [UPPER, MIDDLE, GROUND] = FLOORS;

export const POSTS: readonly { id: number; at: readonly [x: number, y: number] }[] = [
  { id: 9, at: [-322, UPPER] },
  { id: 4, at: [140, UPPER] },
  { id: 5, at: [342, UPPER] },
  { id: 2, at: [-326, MIDDLE] },
  { id: 10, at: [-146, MIDDLE] },
  { id: 16, at: [0, MIDDLE] },
  { id: 3, at: [136, MIDDLE] },
  { id: 8, at: [342, MIDDLE] },
  { id: 6, at: [-326, GROUND] },
  { id: 11, at: [-154, GROUND] },
  { id: 1, at: [120, GROUND] },
  { id: 7, at: [332, GROUND] },
];
