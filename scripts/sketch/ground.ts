/** How a level's scene file counts places: where the picture lies, what is seen of it at the start, and its floor. */
import { at, type Drawing, line, polygon, stack } from '../../kit/draw/index.ts';
import { FRAMES } from '../../kit/places/place.ts';
import {
  apply,
  applyInverse,
  boxAround,
  boxThrough,
  cornersOf,
  type Point,
  type Rect,
} from '../../src/engine/core/geometry.ts';
import { Sprite } from '../../src/engine/parts/Sprite.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import type { Layer } from './layers.ts';
import { isWindow, SCREEN, tag } from './startSheet.ts';

export interface Ground {
  /** Places are those of this node's space. */
  home: Node;
  /** Counted by `spot`, from the drawing's upper left corner and y down; else from the middle, y up. */
  isSpot: boolean;
  /** What a phone shows at the start, on the stage. */
  seen: Rect;
  /** The whole picture, which can be moved; that part where it cannot. */
  whole: Rect;
  /** Height in that node's space; missing where the picture is no place. */
  floor?: number;
}

/** Narrower pictures are things. */
const WIDE = 600;
/** Between the task line and the buttons, where a picture fills the screen; and below the bar of repairs. */
const FREE = { top: 455, underBar: 370, foot: -470 };
const STEP = 100;
const MARK = 7;

export function groundOf(own: readonly Layer[], level: Node): Ground | undefined {
  const pictures = own.filter(
    ({ look, node, box }) =>
      'picture' in look && look.picture.folder !== 'common' && node.drawn instanceof Sprite && box.width >= WIDE,
  );
  const size = ({ box }: Layer) => box.width * box.height;
  const back = pictures.reduce<Layer | undefined>(
    (best, one) => (best && size(best) >= size(one) ? best : one),
    undefined,
  );
  const home = back?.node.parent ?? level.find('game');
  if (!home) return undefined;
  const window = back?.cuts.find(isWindow)?.outlines[0];
  const { height = 0 } = back?.box ?? {};
  const frame = [FRAMES.picture, FRAMES.full].find((one) => one.height === height);
  const floor = back && frame && back.node.y + height / 2 - frame.up;
  const isWindowed = back && window && height < FRAMES.full.height;
  const seen = isWindowed ? meet(boxAround(window), SCREEN) : freeOf(level);
  return {
    home,
    isSpot: height === FRAMES.picture.height,
    seen,
    whole: isWindowed ? boxThrough(back.matrix, back.box) : seen,
    ...(floor === undefined ? {} : { floor }),
  };
}

/** What no bar and no list lies over. */
function freeOf(level: Node): Rect {
  const [bar, list] = ['bar', 'scrollView'].map((name) => level.find(name));
  const top = bar?.activeInTree ? FREE.underBar : FREE.top;
  const box = list?.activeInTree ? list.worldBox() : undefined;
  const foot = box && box.y < 0 ? box.y + box.height : FREE.foot;
  return { x: SCREEN.x, y: foot, width: SCREEN.width, height: top - foot };
}

/** Frame, floor and a mark every 100, with their numbers; `place` brings the stage to the sheet. */
export function groundMarks(
  { home, isSpot, seen, whole, floor }: Ground,
  place: (point: Point) => [number, number],
): { marks: Drawing; words: string } {
  const matrix = home.worldMatrix();
  const onSheet = (x: number, y: number) => place(apply(matrix, x, y));
  /** As the scene file has it. */
  const across = (x: number) => Math.round(isSpot ? x + 500 : x);
  const up = (y: number) => Math.round(isSpot ? 390 - y : y);
  const inHome = (box: Rect) => boxAround(cornersOf(box).map(({ x, y }) => applyInverse(matrix, x, y)));
  const [local, all] = [inHome(seen), inHome(whole)];
  const [right, top] = [local.x + local.width, local.y + local.height];
  const columns = hundreds(all.x, all.x + all.width, isSpot ? 500 : 0);
  const rows = hundreds(all.y, all.y + all.height, isSpot ? 390 : 0);
  const drawn: Drawing[] = [];
  const rule = (from: Point, to: Point, colour: string, width: number) => {
    const path = polygon(onSheet(from.x, from.y), onSheet(to.x, to.y));
    drawn.push(line(path, '#FFFFFF', width + 2.5), line(path, colour, width));
  };
  for (const x of columns)
    for (const y of rows) {
      rule({ x: x - MARK, y }, { x: x + MARK, y }, GRID, 1.2);
      rule({ x, y: y - MARK }, { x, y: y + MARK }, GRID, 1.2);
    }
  const frame = polygon(onSheet(local.x, local.y), onSheet(right, local.y), onSheet(right, top), onSheet(local.x, top));
  drawn.push(line(frame, '#FFFFFF', 6), line(frame, EDGE, 3, { dash: '14 8' }));
  if (floor !== undefined && floor > local.y && floor < top) {
    rule({ x: local.x, y: floor }, { x: right, y: floor }, EDGE, 1.5);
    const [x, y] = onSheet(right, floor);
    drawn.push(at(tag(`floor ${up(floor)}`, EDGE, 15), x - 74, y - 5));
  }
  for (const x of columns) {
    const [left, above] = onSheet(x, top);
    drawn.push(at(tag(String(across(x)), EDGE, 15), left - 12, above - 6));
  }
  for (const y of rows) {
    const [left, middle] = onSheet(local.x, y);
    drawn.push(at(tag(String(up(y)), EDGE, 15), Math.max(left - 36, 2), middle + 5));
  }
  const [low, high] = [up(local.y), up(top)].sort((a, b) => a - b);
  const counted = isSpot ? 'spot(x, y), y down' : '[x, y] from the middle, y up';
  const words = `seen at the start: x ${across(local.x)} to ${across(right)}, y ${low} to ${high} · ${counted}`;
  return { marks: stack(...drawn), words };
}

const GRID = '#3D2436';
const EDGE = '#C2185B';

/** Places between two at which the scene file counts full hundreds. */
function hundreds(from: number, to: number, zero: number): number[] {
  const first = Math.ceil((from - zero) / STEP) * STEP + zero;
  return Array.from({ length: Math.max(0, Math.floor((to - first) / STEP) + 1) }, (_, i) => first + i * STEP);
}

function meet(a: Rect, b: Rect): Rect {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  return {
    x,
    y,
    width: Math.min(a.x + a.width, b.x + b.width) - x,
    height: Math.min(a.y + a.height, b.y + b.height) - y,
  };
}
