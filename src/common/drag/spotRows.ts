/** Places of many spots at once: in rows, in a ring, along a way. */
import type { XY } from '../../engine/scene/prefab.ts';

/** Spots in rows from the top, each row in the middle. */
export const grid = (
  rows: readonly (readonly (string | number)[])[],
  [dx, dy]: XY = [174, 206],
  top = 236,
): Record<string, XY> =>
  Object.fromEntries(
    rows.flatMap((row, r) =>
      row.map((name, c): [string, XY] => [String(name), [(c - (row.length - 1) / 2) * dx, top - r * dy]]),
    ),
  );

/** Spots in a ring, the first on top, clockwise. */
export const ring = (names: readonly (string | number)[], [x, y]: XY, radius: number): Record<string, XY> =>
  Object.fromEntries(
    names.map((name, i): [string, XY] => {
      const turn = Math.PI / 2 - (i * 2 * Math.PI) / names.length;
      return [String(name), [x + Math.cos(turn) * radius, y + Math.sin(turn) * radius]];
    }),
  );

/** Spots at equal distances on a way through these points: a winding queue, stairs, a table that goes round the corner. */
export const along = (names: readonly (string | number)[], ...way: readonly XY[]): Record<string, XY> => {
  const length = way.reduce((sum, to, i) => sum + far(way[i - 1] ?? to, to), 0);
  return Object.fromEntries(
    names.map((name, i) => [String(name), pointAt(way, (length * i) / Math.max(names.length - 1, 1))] as const),
  );
};

const far = (from: XY, to: XY): number => Math.hypot(to[0] - from[0], to[1] - from[1]);

function pointAt([from = [0, 0], to, ...on]: readonly XY[], left: number): XY {
  if (!to) return from;
  const length = far(from, to);
  if (left > length) return pointAt([to, ...on], left - length);
  const share = left / (length || 1);
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
}
