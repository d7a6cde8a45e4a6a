/** How near a place is to what a thing shows: its painted parts count, not the box around them. */
import { PAINTED_CELLS, type PictureEntry } from '../../engine/art.ts';
import { boxAround, centreOf, cornersOf, distance, type Point, type Rect } from '../../engine/core/geometry.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Design units from a place on the stage to the thing; 0 on it, nothing when it is farther than `most`. */
export function wayTo(thing: Node, place: Point, most: number): number | undefined {
  const figure = thing.getBelow(Skeleton);
  const node = figure?.node ?? thing;
  const { a, b } = node.worldMatrix();
  const scale = Math.hypot(a, b) || 1;
  const at = node.toLocal(place);
  if (wayToBox(node.box, at) * scale > most) return undefined;
  const way = (figure ? wayToFigure(figure, at) : wayToPicture(node, at, !most)) * scale;
  return way > most ? undefined : way;
}

/** Parts of people are compact: their boxes will do. */
function wayToFigure(figure: Skeleton, { x, y }: Point): number {
  let least = Number.POSITIVE_INFINITY;
  for (const pose of figure.poses) {
    if (!pose.picture || !pose.alpha) continue;
    const { width, height, origin = { x: 0.5, y: 0.5 } } = pose.picture.entry;
    const turn = (pose.angle * Math.PI) / 180;
    const [dx, dy, cos, sin] = [x - pose.x, y - pose.y, Math.cos(turn), Math.sin(turn)];
    const at = { x: (dx * cos + dy * sin) / (pose.scaleX || 1), y: (dy * cos - dx * sin) / (pose.scaleY || 1) };
    least = Math.min(least, wayToBox({ x: -width * origin.x, y: -height * origin.y, width, height }, at));
  }
  return least;
}

function wayToPicture(node: Node, at: Point, isOnly: boolean): number {
  const picture = node.getBelow(Sprite)?.picture;
  const painted = picture && 'entry' in picture ? paintedOf(picture.entry) : undefined;
  if (!painted) return wayToBox(node.box, at);
  const { x, y, width, height } = node.box;
  const [wide, high] = [width / PAINTED_CELLS, height / PAINTED_CELLS];
  const isOn = painted[Math.floor((y + height - at.y) / high)]?.[Math.floor((at.x - x) / wide)];
  if (isOn || isOnly) return isOn ? 0 : Number.POSITIVE_INFINITY;
  let least = Number.POSITIVE_INFINITY;
  painted.forEach((cells, row) => {
    cells.forEach((isPainted, column) => {
      const cell = { x: x + column * wide, y: y + height - (row + 1) * high, width: wide, height: high };
      if (isPainted) least = Math.min(least, wayToBox(cell, at));
    });
  });
  return least;
}

const wayToBox = ({ x, y, width, height }: Rect, at: Point): number =>
  Math.hypot(Math.max(x - at.x, at.x - x - width, 0), Math.max(y - at.y, at.y - y - height, 0));

/** Whether each cell is painted, row by row from above. */
type Cells = readonly (readonly boolean[])[];
const known = new WeakMap<PictureEntry, Cells>();

function paintedOf(entry: PictureEntry): Cells | undefined {
  const { painted } = entry;
  if (!painted) return undefined;
  const before = known.get(entry);
  if (before) return before;
  const digits = PAINTED_CELLS / 4;
  const cells = Array.from({ length: PAINTED_CELLS }, (_, row) => {
    const bits = Number.parseInt(painted.slice(row * digits, (row + 1) * digits), 16);
    return Array.from({ length: PAINTED_CELLS }, (__, column) => Boolean(bits & (1 << (PAINTED_CELLS - 1 - column))));
  });
  known.set(entry, cells);
  return cells;
}

/** What a token can be let go on: the pictures that show it now. */
export interface Target {
  name: string;
  shown: readonly Node[];
  /** Whoever drops a token there loses, so it has to be plain that this was meant. */
  isFatal?: boolean;
  /** Nothing comes of it: it counts only where it is seen. */
  isInnocent?: boolean;
}

/** So near is near enough, where a token lies on nothing. */
const REACH = 44;
/** So far around its middle a token lies on what is fatal. */
const WITHIN = 14;
const AROUND: readonly (readonly [x: number, y: number])[] = [
  [-WITHIN, 0],
  [WITHIN, 0],
  [0, -WITHIN],
  [0, WITHIN],
];

const wayToTarget = ({ shown }: Target, place: Point, most: number): number | undefined => {
  const ways = shown.flatMap((node) => wayTo(node, place, most) ?? []);
  return ways.length ? Math.min(...ways) : undefined;
};

const isOn = (target: Target, place: Point): boolean => wayToTarget(target, place, 0) === 0;

/** What is meant by a token let go there: what is seen at that place, else the nearest thing. The targets come from the back to the front. */
export function meantAt(targets: readonly Target[], place: Point): Target | undefined {
  const seenAt = (at: Point) => targets.findLast((target) => isOn(target, at));
  const seen = seenAt(place);
  if (seen?.isFatal) {
    // Nobody loses by an inch.
    const around = AROUND.map(([x, y]) => seenAt({ x: place.x + x, y: place.y + y }));
    const other = around.find((one) => one && !one.isFatal);
    return other ?? (around.every(Boolean) ? seen : undefined);
  }
  if (seen) return seen;
  const near = targets.flatMap((target) => {
    const way = target.isFatal || target.isInnocent ? undefined : wayToTarget(target, place, REACH);
    return way === undefined ? [] : { target, way };
  });
  return near.sort((a, b) => a.way - b.way)[0]?.target;
}

/** Samples on each side of a thing. */
const SAMPLES = 10;

/** The middle of the largest part of a target that is meant by whoever drops a token there. */
export function heartOf(target: Target, targets: readonly Target[]): Point {
  const box = boxAround(target.shown.flatMap((node) => cornersOf(node.worldBox())));
  const [wide, high] = [box.width / SAMPLES, box.height / SAMPLES];
  const before = targets.slice(targets.indexOf(target) + 1);
  const all = Array.from({ length: SAMPLES ** 2 }, (_, i) => {
    const place = { x: box.x + ((i % SAMPLES) + 0.5) * wide, y: box.y + (Math.floor(i / SAMPLES) + 0.5) * high };
    return { place, isMeant: isOn(target, place) && !before.some((one) => isOn(one, place)) };
  });
  const others = all.filter(({ isMeant }) => !isMeant);
  const roomAt = ({ x, y }: Point) =>
    Math.min(
      ...others.map(({ place }) => distance(place, { x, y })),
      x - box.x,
      box.x + box.width - x,
      y - box.y,
      box.y + box.height - y,
    );
  const middle = centreOf(box);
  let [best, most] = [middle, 0];
  for (const { place, isMeant } of all) {
    const room = isMeant ? roomAt(place) : 0;
    if (room > most) [best, most] = [place, room];
  }
  return best;
}
