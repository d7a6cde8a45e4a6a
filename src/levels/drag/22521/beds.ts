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

/** How they come sleepwalking in: in pairs that lean on each other, who leans to the right first; no two pairs abreast. */
export const COMING: Readonly<Record<string, readonly [x: number, y: number]>> = {
  5: [-318, -258],
  13: [-186, -262],
  10: [-54, -270],
  8: [82, -262],
  15: [318, -256],
  7: [-252, -376],
  6: [-120, -380],
  4: [14, -378],
  1: [150, -380],
  11: [248, -372],
};
