/** Where right or wrong is told: where the picture is emptiest, along its upper edge if that is free, and never on anybody's face. */
import { BUSY_CELL, GROUND } from '../../engine/art.ts';
import type { Point, Rect } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Rows that are tried, and how much of the mark may be covered before the next one is better. */
const ROWS = [
  { y: 350, costs: 0 },
  { y: 215, costs: 0.5 },
  { y: -330, costs: 0.8 },
] as const;
const COLUMNS = [0, 60, -60, 125, -125, 190, -190, 250, -250] as const;
/** A place at the side costs so much. */
const ASIDE = 0.12;
/** People and words weigh more than things. */
const WEIGHTY = 4;
/** The busiest spots of what is painted on the ground, faces among them. */
const PAINTED = 3;
/** A ground that fills the screen hides all that was drawn before it. */
const WHOLE = 1_000_000;

/** A place that could be taken, and the share of a box that may be covered before it is the better one. */
export interface Place extends Point {
  costs: number;
}

/** `isOpen` when the picture reaches down to the buttons: then there is floor, too. */
export function freePlace(mark: Node, level: Node, isOpen: boolean): Point {
  const places = ROWS.filter(({ y }) => y > 0 || isOpen).flatMap(({ y, costs }) =>
    COLUMNS.map((x) => ({ x, y, costs: costs + (Math.abs(x) / 250) * ASIDE })),
  );
  return emptiest(mark, level, places);
}

/** Where a node covers least of all that is seen in the level. */
export function emptiest(node: Node, level: Node, places: readonly Place[]): Point {
  const { parent } = node;
  const scale = parent ? parent.toWorld(1, 0).x - parent.toWorld(0, 0).x : 1;
  const [width, height] = [node.width * scale, node.height * scale];
  const things = thingsIn(level, node);
  const total = ({ x, y, costs }: Place): number => {
    const at = parent?.toWorld(x, y) ?? { x, y };
    const box = { x: at.x - width / 2, y: at.y - height / 2, width, height };
    const covered = things.reduce((sum, thing) => sum + shared(box, thing.box) * thing.weight, 0);
    return covered / (width * height) + costs;
  };
  const best = places.map((place) => ({ place, total: total(place) })).sort((a, b) => a.total - b.total)[0]?.place;
  return best ? { x: best.x, y: best.y } : node.position;
}

/** Everything that can be seen, but for the ground. */
function thingsIn(level: Node, mark: Node): { box: Rect; weight: number }[] {
  const things: { box: Rect; weight: number }[] = [];
  const own = new Set<Node>();
  mark.walk((node) => void own.add(node));
  level.walk((node) => {
    if (own.has(node) || !node.drawn || !node.activeInTree || !node.opacity) return;
    const box = node.worldBox();
    const person = node.get(Skeleton);
    if (!person && box.width * box.height > GROUND) {
      if (box.width * box.height > WHOLE) things.length = 0;
      things.push(...paintedOn(node, box));
      return;
    }
    const isWeighty = person?.figure?.who || node.get(Label);
    things.push({ box, weight: isWeighty ? WEIGHTY : 1 });
  });
  return things;
}

/** What is painted on a ground, cell by cell. */
function paintedOn(node: Node, box: Rect): { box: Rect; weight: number }[] {
  const picture = node.get(Sprite)?.picture;
  const entry = picture && 'entry' in picture ? picture.entry : undefined;
  if (!entry?.busy) return [];
  const columns = Math.round(entry.width / BUSY_CELL);
  const rows = entry.busy.length / columns;
  const [width, height] = [box.width / columns, box.height / rows];
  return [...entry.busy].flatMap((digit, i) => {
    const weight = (Number.parseInt(digit, 16) / 15) * PAINTED;
    const [x, y] = [box.x + (i % columns) * width, box.y + box.height - (Math.floor(i / columns) + 1) * height];
    return weight ? [{ box: { x, y, width, height }, weight }] : [];
  });
}

/** The area that two boxes share. */
function shared(a: Rect, b: Rect): number {
  const width = Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x);
  const height = Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y);
  return Math.max(width, 0) * Math.max(height, 0);
}
