/** Where the middle of each thing is when it is worn, counted from the scarecrow's foot, y down. */
export const WORN: Readonly<Record<string, readonly [x: number, y: number]>> = {
  1: [0, -256],
  2: [0, -290],
  3: [0, -518],
  4: [40, -400],
  5: [-212, -284],
  6: [56, -276],
  7: [54, -34],
  8: [-52, -48],
  9: [236, -330],
  10: [-214, -392],
  11: [0, -446],
  12: [-52, -284],
  13: [0, -158],
};
