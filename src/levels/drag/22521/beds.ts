/** Where each of them lies: right and up from the middle of the screen, on whatever bears them. */
export const BEDS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  1: [-268, -96],
  2: [-68, 66],
  3: [-258, 318],
  4: [104, 34],
  5: [292, 246],
  6: [-292, -176],
  7: [36, -178],
  8: [-136, -176],
  9: [272, -154],
  10: [-30, 176],
  11: [250, 398],
  12: [-6, 396],
  13: [292, 12],
  14: [-268, 122],
  15: [198, -76],
};
