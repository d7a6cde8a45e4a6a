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

/** How they come sleepwalking in: in pairs that lean on each other, who leans to the right first; no two pairs abreast. */
export const COMING: Readonly<Record<string, readonly [x: number, y: number]>> = {
  5: [-318, -240],
  13: [-236, -252],
  10: [-112, -286],
  14: [-30, -276],
  2: [88, -250],
  9: [170, -262],
  8: [300, -290],
  7: [-332, -366],
  6: [-246, -382],
  1: [-168, -392],
  4: [-84, -388],
  3: [20, -392],
  15: [106, -374],
  11: [206, -376],
  12: [308, -396],
};
