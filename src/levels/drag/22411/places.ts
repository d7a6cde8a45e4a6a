/** The wall and its fourteen frames. */

/** Middle of each frame, right and down from that of the wall. */
export const PLACES: Readonly<Record<string, readonly [x: number, y: number]>> = {
  14: [-270, -236],
  12: [-90, -236],
  16: [90, -236],
  19: [270, -236],
  10: [-270, -36],
  3: [-90, -36],
  5: [90, -36],
  23: [270, -36],
  8: [-270, 164],
  30: [-90, 164],
  21: [90, 164],
  25: [270, 164],
  27: [-90, 364],
  28: [90, 364],
};
export const WINDOW = [166, 188] as const;
/** On the wall all of it is so much smaller, and stands aside for who dropped it. */
export const HUNG = { scale: 0.8, x: 72, y: 45 } as const;
