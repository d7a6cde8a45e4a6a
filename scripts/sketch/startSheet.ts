/** The start of a level on one sheet: as the player sees it, and the whole picture with all that takes touches. */
import { at, type Drawing, line, NOTHING, polygon, stack } from '../../kit/draw/index.ts';
import { apply, boxAround, boxesMeet, boxThrough, cornersOf, type Rect } from '../../src/engine/core/geometry.ts';
import { touchBox } from '../../src/engine/input/hit.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { Canvas } from './Canvas.ts';
import { written } from './drawings.ts';
import { groundMarks, groundOf } from './ground.ts';
import type { Cut, Layer } from './layers.ts';
import { layersOf } from './layers.ts';
import { add, type Painter, put } from './Painter.ts';

const SCALE = 0.8;
const GAP = 14;
const HEAD = 28;
export const SCREEN: Rect = { x: -375, y: -667, width: 750, height: 1334 };
/** Narrower ones count with the picture that they are in, or are put away. */
const WIDE = 600;
/** Room for what stands at a picture's edge. */
const EDGE = 60;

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
  const ground = groundOf(own, level);
  const { marks, words } = ground ? groundMarks(ground, place) : { marks: NOTHING, words: '' };
  const screen = line(polygon(...cornersOf(SCREEN).map(place)), '#3D2436', 3, { dash: '4 8' });
  await add(all, stack(screen, marks, touchFrames(level, place)));

  const sheet = new Canvas(seen.width + GAP + all.width, Math.max(seen.height, all.height) + HEAD, 0xffffff);
  put(sheet, seen, 0, HEAD);
  put(sheet, all, seen.width + GAP, HEAD);
  await add(sheet, at(tag(words, '#C2185B', 19), seen.width + GAP, HEAD - 8));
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

/** The box around the screen and the wide pictures of a level. */
function whole(layers: readonly Layer[]): Rect {
  const wide = layers.map(({ matrix, box }) => boxThrough(matrix, box)).filter(({ width }) => width >= WIDE);
  const near = wide.filter((box) => boxesMeet(box, SCREEN)).flatMap(cornersOf);
  const { x, y, width, height } = boxAround([...cornersOf(SCREEN), ...near]);
  const side = width > SCREEN.width ? EDGE : 0;
  return { x: x - side, y, width: width + 2 * side, height };
}
