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
    ['8', -262],
    ['12', 262],
  ],
  [
    ['10', -286],
    ['13', -104],
    ['1', 78],
    ['7', 258],
  ],
  [
    ['9', -274],
    ['3', 60],
    ['11', 254],
  ],
];
export const PLACES: Readonly<Record<string, XY>> = Object.fromEntries(
  ROWS.flatMap((row, i) => row.map(([id, x]) => [id, [x, (RIDGES[i]?.(x) ?? 0) + UP] as const])),
);
