/** The start of a level on one sheet: as the player sees it, and the whole picture with all that takes touches. */
import { at, type Drawing, line, polygon, stack } from '../../kit/draw/index.ts';
import { apply, boxThrough, cornersOf, type Rect } from '../../src/engine/core/geometry.ts';
import { touchBox } from '../../src/engine/input/hit.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { Canvas } from './Canvas.ts';
import { written } from './drawings.ts';
import type { Cut, Layer } from './layers.ts';
import { layersOf } from './layers.ts';
import { add, type Painter, put } from './Painter.ts';

const SCALE = 0.8;
const GAP = 14;
export const SCREEN: Rect = { x: -375, y: -667, width: 750, height: 1334 };
/** Things further out are on their way in, or put away. */
const FAR: Rect = { x: -900, y: -1000, width: 1800, height: 2000 };

/** Small touch areas are marked: a finger needs 60 units. */
const NARROW = 60;

export interface Moment {
  root: Node;
  level: Node;
}

export async function startSheet({ root, level }: Moment, painter: Painter): Promise<Canvas> {
  const layers = layersOf(root);
  const own = layers.filter(({ node }) => isBelow(node, level));
  const plates = layers.slice(layers.lastIndexOf(own.at(-1) as Layer) + 1);
  const view = whole(own);
  const seen = await painter.paint(layers, { view: SCREEN, scale: SCALE, colour: 0xffffff });
  const all = await painter.paint(own, { view, scale: SCALE, colour: 0xb9afc6, ignores: isWindow });
  const over = await painter.paint(plates, { view, scale: SCALE });
  all.draw(over, { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 }, { alpha: 0.35 });

  const place = ({ x, y }: { x: number; y: number }): [number, number] => [
    (x - view.x) * SCALE,
    (view.y + view.height - y) * SCALE,
  ];
  const windows = new Set(own.flatMap(({ cuts }) => cuts.filter(isWindow)));
  const frames = [...windows].flatMap(({ outlines }) =>
    outlines.map((corners) => line(polygon(...corners.map(place)), '#FFFFFF', 4, { dash: '14 10' })),
  );
  const screen = line(polygon(...cornersOf(SCREEN).map(place)), '#3D2436', 3, { dash: '4 8' });
  await add(all, stack(frames, screen, touchFrames(level, place)));

  const sheet = new Canvas(seen.width + GAP + all.width, Math.max(seen.height, all.height), 0xffffff);
  put(sheet, seen, 0, 0);
  put(sheet, all, seen.width + GAP, 0);
  return sheet;
}

/** A thin frame with its name around everything that takes touches. */
function touchFrames(level: Node, place: (point: { x: number; y: number }) => [number, number]): Drawing[] {
  const frames: Drawing[] = [];
  level.walk((node) => {
    if (!node.activeInTree || !(node.listeners.listens || node.blocksTouch)) return;
    const matrix = node.worldMatrix();
    const corners = (node.touchArea ?? cornersOf(touchBox(node))).map(({ x, y }) => place(apply(matrix, x, y)));
    if (corners.length < 3) return;
    const box = boxThrough(matrix, touchBox(node));
    const colour = Math.min(box.width, box.height) < NARROW - 0.5 ? '#E0203A' : '#1668C8';
    const [x, y] = [Math.min(...corners.map(([cx]) => cx)), Math.min(...corners.map(([, cy]) => cy))];
    frames.push(
      line(polygon(...corners), colour, 1.5),
      at(tag(node.key, colour), Math.max(x, 0) + 3, Math.max(y, 0) + 13),
    );
  });
  return frames;
}

/** Small letters on a white rim. */
export function tag(text: string, colour: string, size = 13): Drawing {
  const { path, width } = written(text, 0, 0, size);
  const rim = 'stroke="#FFFFFF" stroke-width="3.5" stroke-linejoin="round" paint-order="stroke"';
  return { svg: path && `<path d="${path}" fill="${colour}" ${rim}/>`, x: 0, y: -size, width, height: size };
}

/** The windows through which a picture is seen, not the small masks within it. */
export const isWindow = ({ node, inverted }: Cut): boolean => !inverted && Math.min(node.width, node.height) >= 400;

export function isBelow(node: Node, top: Node): boolean {
  for (let one: Node | undefined = node; one; one = one.parent) if (one === top) return true;
  return false;
}

/** The box around all that a level shows and around the screen. */
function whole(layers: readonly Layer[]): Rect {
  let [left, bottom] = [SCREEN.x, SCREEN.y];
  let [right, top] = [SCREEN.x + SCREEN.width, SCREEN.y + SCREEN.height];
  for (const { matrix, box } of layers) {
    const { x, y, width, height } = boxThrough(matrix, box);
    left = Math.min(left, Math.max(x, FAR.x));
    bottom = Math.min(bottom, Math.max(y, FAR.y));
    right = Math.max(right, Math.min(x + width, FAR.x + FAR.width));
    top = Math.max(top, Math.min(y + height, FAR.y + FAR.height));
  }
  return { x: left, y: bottom, width: right - left, height: top - bottom };
}
