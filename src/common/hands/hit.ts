/** Drop tests. All limits are strict, all places in world space. Rules ask them only about targets that can be seen. */
import { boxContains, boxesMeet, type Point, polygonsMeet } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Tells whether a thing let go by a finger at `finger` lies on a target. */
export type Hit = (thing: Node, target: Node, finger: Point) => boolean;

export const hit = {
  /** Their boxes meet. */
  boxes: ((thing, target) => boxesMeet(thing.worldBox(), target.worldBox())) satisfies Hit as Hit,
  /** The thing's anchor lies in the target's box. */
  anchor: ((thing, target) => boxContains(target.worldBox(), thing.toWorld())) satisfies Hit as Hit,
  /** The finger lies in the target's box. */
  finger: ((_thing, target, finger) => boxContains(target.worldBox(), finger)) satisfies Hit as Hit,
  /** Anchors are nearer than this in a straight line. */
  within:
    (radius: number): Hit =>
    (thing, target) => {
      const a = thing.toWorld();
      const b = target.toWorld();
      return Math.hypot(a.x - b.x, a.y - b.y) < radius;
    },
  /** Anchors are nearer than this on both axes. */
  square:
    (side: number): Hit =>
    (thing, target) => {
      const a = thing.toWorld();
      const b = target.toWorld();
      return Math.abs(a.x - b.x) < side && Math.abs(a.y - b.y) < side;
    },
  /** Their outlines cross, or one lies in the other; nodes without an outline count with their four corners. */
  outlines: ((thing, target) => polygonsMeet(outlineOf(thing), outlineOf(target))) satisfies Hit as Hit,
  /** One of these tests, where the target can be seen. */
  shown:
    (test: Hit): Hit =>
    (thing, target, finger) =>
      target.active && test(thing, target, finger),
} as const;

/** The node's outline on the stage. */
export function outlineOf(node: Node): Point[] {
  return node.touchArea ? node.touchArea.map((p) => node.toWorld(p.x, p.y)) : node.worldCorners();
}
