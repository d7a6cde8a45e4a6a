/** Points, boxes, polygons and the 2D matrix that places nodes. Everything is pure; y points up. */

export interface Point {
  x: number;
  y: number;
}

/** A box by its lower left corner and size. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Affine matrix: x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export const identity = (): Matrix => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 });

/** The matrix that applies `inner` first, then `outer`. */
export function multiply(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
    ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
  };
}

export function apply(m: Matrix, x: number, y: number): Point {
  return { x: m.a * x + m.c * y + m.tx, y: m.b * x + m.d * y + m.ty };
}

/** The point that `m` brings to (x, y); a node scaled to nothing gives a point far away. */
export function applyInverse(m: Matrix, x: number, y: number): Point {
  const det = m.a * m.d - m.b * m.c;
  if (det === 0) return { x: Number.POSITIVE_INFINITY, y: Number.POSITIVE_INFINITY };
  const dx = x - m.tx;
  const dy = y - m.ty;
  return { x: (m.d * dx - m.c * dy) / det, y: (m.a * dy - m.b * dx) / det };
}

/** The upright box around a box seen through `m`. */
export function boxThrough(m: Matrix, box: Rect): Rect {
  const corners = cornersOf(box).map((p) => apply(m, p.x, p.y));
  return boxAround(corners);
}

/** Corners in the order top left, top right, bottom right, bottom left. */
export function cornersOf(box: Rect): [Point, Point, Point, Point] {
  const { x, y, width, height } = box;
  return [
    { x, y: y + height },
    { x: x + width, y: y + height },
    { x: x + width, y },
    { x, y },
  ];
}

export function boxAround(points: readonly Point[]): Rect {
  let left = Number.POSITIVE_INFINITY;
  let bottom = Number.POSITIVE_INFINITY;
  let right = Number.NEGATIVE_INFINITY;
  let top = Number.NEGATIVE_INFINITY;
  for (const p of points) {
    left = Math.min(left, p.x);
    bottom = Math.min(bottom, p.y);
    right = Math.max(right, p.x);
    top = Math.max(top, p.y);
  }
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}

/** Strict: boxes that only touch do not meet. */
export function boxesMeet(a: Rect, b: Rect): boolean {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

export function boxContains(box: Rect, p: Point): boolean {
  return p.x > box.x && p.x < box.x + box.width && p.y > box.y && p.y < box.y + box.height;
}

export function pointInPolygon(p: Point, corners: readonly Point[]): boolean {
  let inside = false;
  for (let i = 0, j = corners.length - 1; i < corners.length; j = i++) {
    const a = corners[i] as Point;
    const b = corners[j] as Point;
    if (a.y > p.y !== b.y > p.y && p.x < ((b.x - a.x) * (p.y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
  }
  return inside;
}

/** Whether two outlines cross, or one lies within the other. */
export function polygonsMeet(one: readonly Point[], two: readonly Point[]): boolean {
  for (let i = 0; i < one.length; i++) {
    for (let j = 0; j < two.length; j++) {
      const a = one[i] as Point;
      const b = one[(i + 1) % one.length] as Point;
      if (segmentsCross(a, b, two[j] as Point, two[(j + 1) % two.length] as Point)) return true;
    }
  }
  const first = one[0];
  const other = two[0];
  return (first !== undefined && pointInPolygon(first, two)) || (other !== undefined && pointInPolygon(other, one));
}

function segmentsCross(a: Point, b: Point, c: Point, d: Point): boolean {
  const side = (p: Point, q: Point, r: Point) => (q.x - p.x) * (r.y - p.y) - (q.y - p.y) * (r.x - p.x);
  return side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0;
}

export const centreOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 });

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

export const clamp = (value: number, low: number, high: number): number => Math.min(Math.max(value, low), high);

/** The matrix that undoes `m`; one that flattens everything gives a very large one instead of nonsense. */
export function invert(m: Matrix): Matrix {
  const det = m.a * m.d - m.b * m.c || 1e-12;
  return {
    a: m.d / det,
    b: -m.b / det,
    c: -m.c / det,
    d: m.a / det,
    tx: (m.c * m.ty - m.d * m.tx) / det,
    ty: (m.b * m.tx - m.a * m.ty) / det,
  };
}
