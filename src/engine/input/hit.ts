/** Which nodes lie under a point, and in what order. */
import { boxContains, type Point, pointInPolygon, type Rect } from '../core/geometry.ts';
import type { Node } from '../scene/Node.ts';

/** Whether `node` is `ancestor` or lies below it. */
export function isWithin(node: Node, ancestor: Node): boolean {
  for (let at: Node | undefined = node; at; at = at.parent) if (at === ancestor) return true;
  return false;
}

/** Inside the node's outline and inside every mask above it. */
export function isHit(node: Node, point: Point): boolean {
  const local = node.toLocal(point);
  const inside = node.touchArea ? pointInPolygon(local, node.touchArea) : boxContains(touchBox(node), local);
  if (!inside) return false;
  for (let at: Node | undefined = node; at; at = at.parent)
    if (at.clip && !at.clip.contains(at.toLocal(point))) return false;
  return true;
}

/** The rectangle that takes touches, when the node has no outline for that. */
export function touchBox(node: Node): Rect {
  const { x, y, width, height } = node.box;
  const wider = Math.max(node.leastTouch - width, 0);
  const higher = Math.max(node.leastTouch - height, 0);
  return { x: x - wider / 2, y: y - higher / 2, width: width + wider, height: height + higher };
}

/** Orders nodes by drawing, the one painted last first. */
export function drawnLater(a: Node, b: Node): number {
  const one = lineage(a);
  const two = lineage(b);
  const shared = Math.min(one.length, two.length);
  for (let i = 0; i < shared; i++) {
    const x = one[i] as Node;
    const y = two[i] as Node;
    if (x !== y) return y.zIndex - x.zIndex || y.siblingIndex - x.siblingIndex;
  }
  return two.length - one.length;
}

function lineage(node: Node): Node[] {
  const line: Node[] = [];
  for (let at: Node | undefined = node; at; at = at.parent) line.unshift(at);
  return line;
}
