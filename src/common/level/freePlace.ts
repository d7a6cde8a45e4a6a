/** Where right or wrong is told: along the picture's upper edge, and never on anybody's face. */
import type { Point, Rect } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Places that are tried, the first one that is free is taken; otherwise the one where least is covered. */
const PLACES: readonly Point[] = [0, 250, -250, 125, -125].map((x) => ({ x, y: 350 }));

/** `people` are the boxes of everybody who can be seen. */
export function freePlace(mark: Node, people: readonly Rect[]): Point {
  const { parent, width, height } = mark;
  const covered = ({ x, y }: Point): number => {
    const at = parent?.toWorld(x, y) ?? { x, y };
    const box = { x: at.x - width / 2, y: at.y - height / 2, width, height };
    return people.reduce((sum, one) => sum + shared(box, one), 0);
  };
  return PLACES.reduce((best, place) => (covered(place) < covered(best) ? place : best));
}

/** The area that two boxes share. */
function shared(a: Rect, b: Rect): number {
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  return Math.max(width, 0) * Math.max(height, 0);
}
