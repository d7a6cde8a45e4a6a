/** What the game shows at one moment, as a plain list: each picture, text and shape with its place, from the back to the front. */
import type { Drawing } from '../../kit/draw/drawing.ts';
import type { Borders } from '../../src/engine/art.ts';
import type { Picture } from '../../src/engine/assets/Assets.ts';
import { apply, type Matrix, multiply, type Point, type Rect } from '../../src/engine/core/geometry.ts';
import { Graphics } from '../../src/engine/parts/Graphics.ts';
import { Label } from '../../src/engine/parts/Label.ts';
import { Mask } from '../../src/engine/parts/Mask.ts';
import { Skeleton } from '../../src/engine/parts/Skeleton.ts';
import { Sprite, shareOf } from '../../src/engine/parts/Sprite.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { lettersOf, shapesOf, standIn } from './drawings.ts';

/** A picture, stretched where it has borders; or something drawn on the spot. */
export type Look = { picture: Picture; borders?: Borders | undefined } | { drawing: Drawing };

/** What lies inside of these outlines shows, or what lies outside. */
export interface Cut {
  outlines: Point[][];
  inverted: boolean;
  node: Node;
}

export interface Layer {
  look: Look;
  /** What it fills, in the space of `matrix`. */
  box: Rect;
  /** To the stage's space. */
  matrix: Matrix;
  /**
   * The opacities of the node and its ancestors, each divided by 255, multiplied together and then
   * by the look's own alpha: 128 inside 128 gives about 0.25. The tint, in contrast, is the node's
   * alone.
   */
  alpha: number;
  tint: number;
  /**
   * Already in the stage's space, unlike `box`, so `matrix` must not be applied to them again.
   */
  cuts: readonly Cut[];
  node: Node;
}

export function layersOf(root: Node): Layer[] {
  const layers: Layer[] = [];
  collect(root, 1, [], layers);
  return layers;
}

/**
 * Pushes a node's own looks before it descends, so children lie over their parent and the list
 * runs from back to front.
 */
function collect(node: Node, above: number, cuts: readonly Cut[], layers: Layer[]): void {
  const alpha = (above * node.opacity) / 255;
  // Alpha is a product down the tree, so nothing below a node with opacity 0 could show and the
  // whole branch is skipped.
  if (!node.active || alpha <= 0) return;
  const { clip } = node;
  // A new array, not a push: siblings share `cuts` and must not inherit this mask. The node's own
  // looks are cut by it as well as its children.
  const inside = clip instanceof Mask ? [...cuts, cutOf(node, clip.outlines, clip.inverted)] : cuts;
  for (const { look, box, matrix, alpha: own = 1, cuts: more = [] } of looksOf(node)) {
    const place = matrix ? multiply(node.worldMatrix(), matrix) : node.worldMatrix();
    layers.push({ look, box, matrix: place, alpha: alpha * own, tint: node.tint, cuts: [...inside, ...more], node });
  }
  for (const child of node.inDrawingOrder) collect(child, alpha, inside, layers);
}

const cutOf = (node: Node, outlines: readonly (readonly Point[])[], inverted = false): Cut => {
  const matrix = node.worldMatrix();
  return { outlines: outlines.map((corners) => corners.map(({ x, y }) => apply(matrix, x, y))), inverted, node };
};

/** A look in the space of its node. */
interface OwnLook {
  look: Look;
  box: Rect;
  matrix?: Matrix;
  alpha?: number;
  cuts?: Cut[];
}

function looksOf(node: Node): OwnLook[] {
  const { drawn, box } = node;
  if (!drawn?.enabled) return [];
  if (drawn instanceof Sprite) {
    if (drawn.missing) return drawing(standIn(box));
    const { picture, fill, borders } = drawn;
    if (!picture || !('entry' in picture)) return [];
    // A flat list of x and y in turn, as shares of the box: 0.5, 1 in a box 200 wide and 80 high
    // lies 100 from its left edge and 80 from its lower y. A full fill needs no cut.
    const corners = fill && fill.share < 1 ? shareOf(fill) : [];
    const part: Point[] = [];
    for (let i = 0; i < corners.length; i += 2)
      part.push({ x: box.x + box.width * (corners[i] ?? 0), y: box.y + box.height * (corners[i + 1] ?? 0) });
    return [{ look: { picture, borders }, box, cuts: part.length ? [cutOf(node, [part])] : [] }];
  }
  if (drawn instanceof Label) return drawing(lettersOf(drawn));
  if (drawn instanceof Graphics) return shapesOf(drawn.commands).flatMap(drawing);
  if (!(drawn instanceof Skeleton)) return [];
  if (drawn.missing) return drawing(standIn(box));
  return drawn.poses.flatMap(({ picture, x, y, angle, scaleX, scaleY, alpha }) => {
    if (!picture) return [];
    const { width, height, origin = { x: 0.5, y: 0.5 } } = picture.entry;
    const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    // Scale comes first, then the turn, then the shift to the pose's place: 90 degrees at scale 1
    // gives a and d about 0, b 1 and c -1.
    const matrix = { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: x, ty: y };
    return [{ look: { picture }, box: { x: -origin.x * width, y: -origin.y * height, width, height }, matrix, alpha }];
  });
}

/**
 * A drawing counts y downwards and a node upwards, so the box is flipped: y -14 with height 14
 * becomes y 0. Without svg there is no layer.
 */
const drawing = (made: Drawing): OwnLook[] =>
  made.svg
    ? [
        {
          look: { drawing: made },
          box: { x: made.x, y: -made.y - made.height, width: made.width, height: made.height },
        },
      ]
    : [];
