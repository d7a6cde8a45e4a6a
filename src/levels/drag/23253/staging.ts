/** Where everybody dives aside, from the bride's hand up the lawn: feet and size, counted as the board does. */
export const STOPS: Readonly<Record<number, readonly [x: number, y: number, scale: number]>> = {
  1: [96, -338, 0.54],
  2: [272, -310, 0.54],
  3: [284, -106, 0.5],
  4: [106, -128, 0.5],
  5: [-74, -104, 0.5],
  6: [-262, -130, 0.5],
  7: [-276, 74, 0.46],
  8: [-96, 54, 0.46],
  9: [84, 78, 0.46],
  10: [262, 56, 0.46],
  11: [270, 244, 0.42],
  12: [94, 226, 0.42],
  13: [-84, 248, 0.42],
  14: [-262, 230, 0.42],
};
