/** Where each of them lies: right and up from the middle of the screen, on whatever bears them. */
export const BEDS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  1: [-258, 318],
  4: [104, 34],
  5: [286, 246],
  6: [-292, -176],
  7: [36, -178],
  8: [-136, -176],
  10: [-22, 176],
  11: [250, 398],
  13: [286, 12],
  15: [198, -76],
};

/** How they come sleepwalking in: the boss ahead, the others left and right of him. */
export const COMING: Readonly<Record<string, readonly [x: number, y: number]>> = {
  5: [-330, -262],
  13: [-246, -268],
  8: [-162, -262],
  10: [216, -266],
  15: [318, -256],
  6: [-290, -380],
  4: [-196, -384],
  1: [188, -384],
  11: [284, -376],
  7: [0, -334],
};
