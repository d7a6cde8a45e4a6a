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
  5: [-322, -254],
  13: [-238, -260],
  10: [-122, -278],
  14: [-38, -272],
  2: [82, -254],
  9: [166, -260],
  8: [296, -276],
  7: [-334, -382],
  6: [-246, -374],
  1: [-150, -396],
  4: [-64, -390],
  3: [34, -374],
  15: [120, -382],
  11: [222, -392],
  12: [310, -384],
};
