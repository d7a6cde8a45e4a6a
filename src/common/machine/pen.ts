/** A pen: points of a finger become one smooth line, without a corner at each of them. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Graphics } from '../../engine/parts/Graphics.ts';

/** Puts a line through points; `stroke` it afterwards. A single point is a dot. */
export function trace(pen: Graphics, points: readonly Point[]): Graphics {
  const [first, ...rest] = points;
  const last = points.at(-1);
  if (!first || !last) return pen;
  pen.moveTo(first.x, first.y);
  rest.slice(0, -1).forEach((p, i) => {
    const next = rest[i + 1] ?? p;
    pen.curveTo(p.x, p.y, (p.x + next.x) / 2, (p.y + next.y) / 2);
  });
  return pen.lineTo(last.x + (points.length === 1 ? 0.1 : 0), last.y);
}
