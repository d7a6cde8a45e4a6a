/** Where each of the twelve couples dances, in the order of their names; grandfather and grandmother in the middle. */
export default [
  [-226, 292],
  [14, 322],
  [256, 296],
  [-262, 134],
  [208, 142],
  [-30, 168],
  [-226, -26],
  [24, 4],
  [266, -14],
  [-258, -176],
  [-20, -152],
  [216, -170],
] as const satisfies readonly (readonly [x: number, y: number])[];
