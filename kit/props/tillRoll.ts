/** A bill as long as a room. */
import { type Drawing, INK, line, path, stack } from '../draw/index.ts';

type Point = readonly [x: number, y: number];

const WINDING: readonly Point[] = [
  [-80, -70],
  [40, -50],
  [-40, 10],
  [70, 60],
];

/** A smooth way through these places. */
const smooth = (places: readonly Point[]): Point[] =>
  places.slice(1).flatMap((to, i) => {
    const from = places[i] as Point;
    // Either end of the way lacks a neighbour and serves as its own.
    const [before, after] = [places[i - 1] ?? from, places[i + 2] ?? to];
    return Array.from({ length: 12 }, (_, k): Point => {
      // Runs from 1/12 to 1 without 0, or every joint would come twice; tillRoll puts in the very
      // first place itself.
      const t = (k + 1) / 12;
      // A Catmull-Rom spline: t = 0 gives from and t = 1 gives to, so the curve meets each place.
      const at_ = (axis: 0 | 1) =>
        0.5 *
        (2 * from[axis] +
          (to[axis] - before[axis]) * t +
          (2 * before[axis] - 5 * from[axis] + 4 * to[axis] - after[axis]) * t ** 2 +
          (3 * from[axis] - before[axis] - 3 * to[axis] + after[axis]) * t ** 3);
      return [at_(0), at_(1)];
    });
  });
/** A bill that winds through these places, printed from side to side: `tillRoll({ along: [[0, 0], [200, 80], [60, 200]], width: 50 })`. */
export function tillRoll({ along = WINDING, width = 36 }: { along?: readonly Point[]; width?: number } = {}): Drawing {
  const way = [along[0] ?? [0, 0], ...smooth(along)] as const;
  const edge = way.map(([x, y], i) => path`${i ? 'L' : 'M'}${x},${y}`).join('');
  const rows = way.flatMap(([x, y], i) => {
    const [px, py] = way[i - 1] ?? [x, y];
    const long = Math.hypot(x - px, y - py);
    // The first point has no step behind it, and a length of 0 would divide by zero below. Every
    // third point gets a row: 12 for the 37 points of WINDING.
    if (!long || i % 3) return [];
    // The step turned by a quarter; at width 36 a row reaches 10.08 to either side.
    const [across, down] = [((py - y) / long) * width * 0.28, ((x - px) / long) * width * 0.28];
    return path`M${x - across},${y - down}L${x + across},${y + down}`;
  });
  return stack(line(edge, INK, width + 14), line(edge, '#FFFFFF', width), line(rows.join(''), '#B9A8C6', width * 0.12));
}
