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

/** How they come sleepwalking in: in pairs that lean on each other, who leans to the right first. */
export const COMING: Readonly<Record<string, readonly [x: number, y: number]>> = {
  5: [-322, -268],
  13: [-238, -274],
  10: [-122, -292],
  14: [-38, -286],
  2: [82, -268],
  9: [166, -274],
  8: [296, -290],
  7: [-334, -410],
  6: [-246, -402],
  1: [-150, -424],
  4: [-64, -418],
  3: [34, -402],
  15: [120, -410],
  11: [222, -420],
  12: [310, -412],
};
