/** Three ridges like the lines of a score, and who stands where on them. */
import type { XY } from '../../../common/drag/index.ts';

/** How far the middle of a performer is above the ridge. */
export const UP = 56;
/** Height of each ridge, from the highest, where it is x to the right of the middle. */
export const RIDGES: readonly ((x: number) => number)[] = [
  (x) => 34 + x * x * 0.0005,
  (x) => -104 + x * 0.1,
  (x) => -262 - x * 0.08,
];
const ROWS: readonly (readonly (readonly [id: string, x: number])[])[] = [
  [
    ['6', -132],
    ['7', 4],
    ['12', 134],
  ],
  [
    ['10', -284],
    ['4', -154],
    ['11', -26],
    ['3', 108],
    ['2', 248],
  ],
  [
    ['5', -296],
    ['9', -50],
    ['8', 58],
    ['13', 172],
    ['1', 300],
  ],
];
export const PLACES: Readonly<Record<string, XY>> = Object.fromEntries(
  ROWS.flatMap((row, i) => row.map(([id, x]) => [id, [x, (RIDGES[i]?.(x) ?? 0) + UP] as const])),
);
