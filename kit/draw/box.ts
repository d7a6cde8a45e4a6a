/** Boxes around drawings: union, transform, and the exact box of an SVG path. */
import svgpath from 'svgpath';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Affine transform in SVG's order: x' = a·x + c·y + e, y' = b·x + d·y + f. */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];

/**
 * One shared object that several functions here return, so callers must not change it.
 */
export const EMPTY: Box = { x: 0, y: 0, width: 0, height: 0 };

export function isEmpty(box: Box): boolean {
  return box.width <= 0 && box.height <= 0;
}

/** The smallest box around all boxes; empty ones don't count. */
export function union(boxes: Iterable<Box>): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const box of boxes) {
    // An empty box lies at 0, 0 and would otherwise stretch the result to the origin.
    if (isEmpty(box)) continue;
    left = Math.min(left, box.x);
    top = Math.min(top, box.y);
    right = Math.max(right, box.x + box.width);
    bottom = Math.max(bottom, box.y + box.height);
  }
  // With nothing to count, left is still Infinity and right -Infinity.
  return left > right ? EMPTY : { x: left, y: top, width: right - left, height: bottom - top };
}

/** The part that two boxes share. */
export function intersection(a: Box, b: Box): Box {
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  const width = Math.min(a.x + a.width, b.x + b.width) - x;
  const height = Math.min(a.y + a.height, b.y + b.height) - y;
  // Boxes that only touch share nothing: 0 to 10 and 10 to 20 give a width of 0, so EMPTY.
  return width > 0 && height > 0 ? { x, y, width, height } : EMPTY;
}

export function grow(box: Box, by: number): Box {
  return { x: box.x - by, y: box.y - by, width: box.width + 2 * by, height: box.height + 2 * by };
}

/** The box around a transformed box. */
export function transformBox(box: Box, [a, b, c, d, e, f]: Matrix): Box {
  if (isEmpty(box)) return EMPTY;
  const xs = [box.x, box.x + box.width];
  const ys = [box.y, box.y + box.height];
  // All four corners are moved, as a turn can make any of them the outermost. A box of 10 × 20 at
  // the origin, turned by 90°, runs from x = -20 to 0 and is 20 × 10.
  const px = xs.flatMap((x) => ys.map((y) => a * x + c * y + e));
  const py = xs.flatMap((x) => ys.map((y) => b * x + d * y + f));
  const [x, y] = [Math.min(...px), Math.min(...py)];
  return { x, y, width: Math.max(...px) - x, height: Math.max(...py) - y };
}

/** Smallest and largest value of a cubic Bézier curve in one dimension. */
function cubicRange(p0: number, p1: number, p2: number, p3: number): [number, number] {
  const at = (t: number) => {
    const s = 1 - t;
    return s * s * s * p0 + 3 * s * s * t * p1 + 3 * s * t * t * p2 + t * t * t * p3;
  };
  // The slope of the curve, divided by 3, is a·t² + b·t + c; the curve can turn back only where
  // this is zero.
  const a = -p0 + 3 * p1 - 3 * p2 + p3;
  const b = 2 * (p0 - 2 * p1 + p2);
  const c = p1 - p0;
  // NaN when the curve never turns; the filter below drops it, since NaN passes no comparison.
  const root = Math.sqrt(b * b - 4 * a * c);
  const turns = Math.abs(a) < 1e-9 ? [-c / b] : [(-b + root) / (2 * a), (-b - root) / (2 * a)];
  // Ends count always, turns only between them. For 0, 10, 10, 0 the turn is at t = 0.5 with value
  // 7.5, so the range is 0 to 7.5 and not 10.
  const values = [p0, p3, ...turns.filter((t) => t > 0 && t < 1).map(at)];
  return [Math.min(...values), Math.max(...values)];
}

/**
 * Boxes by path text, measured without a matrix; callers share these objects too.
 */
const known = new Map<string, Box>();

/** The exact box of a path's outline, without any stroke; measured after `matrix` where one is given. */
export function pathBox(path: string, matrix?: Matrix): Box {
  const found = matrix ? undefined : known.get(path);
  if (found) return found;
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  const cover = ([x0, x1]: [number, number], [y0, y1]: [number, number]) => {
    left = Math.min(left, x0);
    right = Math.max(right, x1);
    top = Math.min(top, y0);
    bottom = Math.max(bottom, y1);
  };
  const parsed = svgpath(path);
  if (parsed.err) throw new Error(`not a path: "${path.slice(0, 80)}": ${parsed.err}`);
  // Moving the path itself gives a tighter box than transformBox, which would enclose the corners
  // of the old box.
  if (matrix) parsed.matrix(matrix);
  // Absolute coordinates, with shorthands and arcs rewritten, leave only M, L, H, V, C, Q and Z. Z
  // needs no case: it returns to a point already covered.
  parsed
    .abs()
    .unshort()
    .unarc()
    .iterate((segment, _index, x, y) => {
      const [kind, ...n] = segment as [string, ...number[]];
      const [n0 = x, n1 = y, n2 = x, n3 = y, n4 = x, n5 = y] = n;
      if (kind === 'H') cover([n0, n0], [y, y]);
      else if (kind === 'V') cover([x, x], [n0, n0]);
      else if (kind === 'M' || kind === 'L') cover([n0, n0], [n1, n1]);
      else if (kind === 'C') cover(cubicRange(x, n0, n2, n4), cubicRange(y, n1, n3, n5));
      else if (kind === 'Q') {
        // A quadratic curve is the cubic whose controls lie two thirds of the way from each end to
        // its one control: 0, 10, 0 becomes 0, 6.67, 6.67, 0, with its peak at 5.
        const third = (from: number, to: number) => from + ((to - from) * 2) / 3;
        cover(cubicRange(x, third(x, n0), third(n2, n0), n2), cubicRange(y, third(y, n1), third(n3, n1), n3));
      }
    });
  const box = left > right ? EMPTY : { x: left, y: top, width: right - left, height: bottom - top };
  if (!matrix) known.set(path, box);
  return box;
}
