/** Where each of the twelve couples dances, in the order of their names; grandfather and grandmother in the middle. */
export default [
  [-276, 262],
  [-98, 306],
  [98, 306],
  [276, 262],
  [-276, 100],
  [0, 92],
  [276, 100],
  [-276, -62],
  [276, -62],
  [-244, -226],
  [-30, -256],
  [4, -92],
] as const satisfies readonly (readonly [x: number, y: number])[];
