/** Where each of the twelve couples dances, in the order of their names; grandfather and grandmother in the middle. */
export default [
  [-266, 262],
  [-98, 306],
  [98, 306],
  [266, 262],
  [-266, 100],
  [0, 92],
  [266, 100],
  [-266, -76],
  [266, -62],
  [-240, -258],
  [-16, -282],
  [4, -100],
] as const satisfies readonly (readonly [x: number, y: number])[];
