/** Sheets of metal on a wall of holes: how a level describes them, and which of them lie over a place. */
import { boxContains, distance, type Point, pointInPolygon } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';

export interface HoleData {
  at: XY;
  isNail?: boolean;
  isLockHole?: boolean;
  isLockNail?: boolean;
}

export interface BoardData {
  /** Name of its node. Its place in the list is its layer: sheets of different layers pass each other. */
  name: string;
  /** Holes, by their places, over which it has one of its own. */
  holes: readonly number[];
  /** Radius of a round one; the others are as large as their node. */
  radius?: number;
}

/** How exactly a hole of a sheet has to lie over one of the wall. */
const FITS = 15;

interface Sheet {
  node: Node;
  data: BoardData;
  /** Its own holes, in its own space. */
  slots: readonly Point[];
}

/** Whether a sheet lies over a point of the screen. */
export function covers({ node, data }: Sheet, point: Point): boolean {
  if (data.radius) return distance(node.toWorld(), point) < data.radius;
  return boxContains(node.worldBox(), point) && pointInPolygon(point, node.worldCorners());
}

/** Whether it has a hole of its own there. */
export const isOpenAt = ({ node, slots }: Sheet, point: Point): boolean =>
  slots.some((slot) => distance(node.toWorld(slot.x, slot.y), point) < FITS);
