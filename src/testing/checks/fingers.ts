/** Tells whether a finger has room on what it has to touch: 60 × 60, not under anything else. */
import type { Point } from '../../engine/core/geometry.ts';
import { isWithin, touchBox } from '../../engine/input/hit.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Least side of what can be touched, in design units. */
export const FINGER = 60;
/** Distance of the points that are tried. */
const STEP = 10;

/** The side of the largest square around or near a place in which touches reach the node; never more than a finger. */
export function roomFor(node: Node, place: Point): number {
  const stage = node.stage;
  if (!stage) return 0;
  // A part of something larger is touched with it.
  const taker = stage.touch.nodesAt(place).find((top) => isWithin(top, node) || isWithin(node, top));
  if (!taker) return 0;
  const reaches = ({ x, y }: Point): boolean => {
    if (Math.abs(x) > stage.width / 2 || Math.abs(y) > stage.height / 2) return false;
    for (const top of stage.touch.nodesAt({ x, y })) {
      if (isWithin(top, taker)) return true;
      if (top.swallow) return false;
    }
    return false;
  };
  // Most things are free all around the place itself.
  const half = FINGER / 2 - 1;
  const corners = [-half, 0, half].flatMap((x) => [-half, 0, half].map((y) => ({ x: place.x + x, y: place.y + y })));
  if (corners.every(reaches)) return FINGER;
  const across = (2 * FINGER) / STEP + 1;
  let best = 0;
  let above: number[] = [];
  for (let row = 0; row < across; row++) {
    const sides: number[] = [];
    for (let column = 0; column < across; column++) {
      const isFree = reaches({ x: place.x + column * STEP - FINGER, y: place.y + row * STEP - FINGER });
      const before = Math.min(above[column] ?? 0, sides[column - 1] ?? 0, above[column - 1] ?? 0);
      sides.push(isFree ? before + 1 : 0);
    }
    best = Math.max(best, ...sides);
    above = sides;
  }
  return Math.min(best * STEP, FINGER);
}

/** Things that wait for touches and are smaller than a finger. */
export function tooSmall(level: Node): string[] {
  const found: string[] = [];
  level.walk((node) => {
    if (!node.listeners.listens || !node.activeInTree || node.touchArea) return;
    const { width, height } = touchBox(node);
    const { a, b, c, d } = node.worldMatrix();
    const size = [width * Math.hypot(a, b), height * Math.hypot(c, d)].map(Math.round);
    if (size.some((side) => side > 0 && side < FINGER))
      found.push(`${node.key} is too small to tap: ${size.join(' × ')}`);
  });
  return found;
}
