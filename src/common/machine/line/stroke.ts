/** The course of a drawn line: how long it is, how it bends between the places where the finger was seen, which of them matter. */
import { distance, type Point } from '../../../engine/core/geometry.ts';

export const lengthOf = (points: readonly Point[]): number =>
  points.reduce((sum, p, i) => sum + (i ? distance(points[i - 1] ?? p, p) : 0), 0);

export const between = (a: Point, b: Point, share: number): Point => ({
  x: a.x + (b.x - a.x) * share,
  y: a.y + (b.y - a.y) * share,
});

/** Points along the curve that the pen draws through these: each one is rounded off. */
export function rounded(points: readonly Point[], step = 14): Point[] {
  const [first] = points;
  const last = points.at(-1);
  if (!first || !last) return [];
  const course = [first];
  let from = first;
  points.slice(1, -1).forEach((bend, i) => {
    const to = between(bend, points[i + 2] ?? bend, 0.5);
    const parts = Math.max(1, Math.round((distance(from, bend) + distance(bend, to)) / step));
    for (let part = 1; part <= parts; part++) {
      const share = part / parts;
      course.push(between(between(from, bend, share), between(bend, to, share), share));
    }
    from = to;
  });
  course.push(last);
  return course;
}

/** So many points in even distances along a way. */
export function even(points: readonly Point[], gap: number): Point[] {
  const course = rounded(points, 6);
  const count = Math.max(1, Math.round(lengthOf(course) / gap));
  const step = lengthOf(course) / count;
  const found: Point[] = course.slice(0, 1);
  let gone = 0;
  course.forEach((p, i) => {
    const next = course[i + 1];
    if (!next) return;
    const way = distance(p, next);
    while (found.length <= count && found.length * step <= gone + way + 0.01)
      found.push(between(p, next, way ? (found.length * step - gone) / way : 0));
    gone += way;
  });
  return found;
}

/** The points without which the line would run elsewhere, by more than `slack`. */
export function thinned(points: readonly Point[], slack = 1.6): Point[] {
  const [first] = points;
  const last = points.at(-1);
  if (!first || !last || points.length < 3) return [...points];
  const long = distance(first, last);
  const off = ({ x, y }: Point) =>
    long < 1
      ? distance(first, { x, y })
      : Math.abs((last.x - first.x) * (first.y - y) - (first.x - x) * (last.y - first.y)) / long;
  const far = points.reduce((best, p, i) => (off(p) > off(points[best] ?? first) ? i : best), 0);
  if (off(points[far] ?? first) <= slack) return [first, last];
  return [...thinned(points.slice(0, far + 1), slack), ...thinned(points.slice(far), slack).slice(1)];
}

/** How high a line runs at a place, once for each time it passes there. */
export const heightsAt = (points: readonly Point[], x: number): number[] =>
  points.slice(1).flatMap((to, i) => {
    const from = points[i] ?? to;
    if (from.x === to.x || (from.x - x) * (to.x - x) > 0) return [];
    return [between(from, to, (x - from.x) / (to.x - from.x)).y];
  });
