/** The doors round the yard: three galleries, and the stairs in the middle. */
import type { XY } from '../../../engine/scene/prefab.ts';

/** Middle of the doors of each gallery. */
export const FLOORS = [262, 84, -94];
const X = [-290, -145, 0, 145, 290];
const WHO = [
  ['1', '2', '4', '5', '6'],
  ['7', '8', '', '9', '10'],
  ['11', '12', '', '13', '14'],
];
export const DOORS: readonly (readonly [id: string, at: XY])[] = WHO.flatMap((floor, row) =>
  floor.flatMap((id, i) => (id ? [[id, [X[i] ?? 0, FLOORS[row] ?? 0]] as const] : [])),
);
