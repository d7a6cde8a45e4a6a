/** Where each of the twelve couples dances, in the order of their names; grandfather and grandmother in the middle. */
export default [
  [-218, 302],
  [22, 302],
  [262, 312],
  [-262, 156],
  [218, 152],
  [-22, 146],
  [-218, -10],
  [22, -10],
  [262, 0],
  [-262, -156],
  [-22, -166],
  [218, -160],
] as const satisfies readonly (readonly [x: number, y: number])[];
