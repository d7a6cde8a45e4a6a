/** Looks at what a player is to touch: whether it can be seen at that moment, or other pictures hide it. */
import type { Rect } from '../../src/engine/core/geometry.ts';
import { apply, boxesMeet } from '../../src/engine/core/geometry.ts';
import { isWithin } from '../../src/engine/input/hit.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { type Layer, layersOf } from './layers.ts';
import { Painter } from './Painter.ts';
import { Stock } from './Stock.ts';

/** Share of a thing that has to be seen, and the difference of colours from which it is. */
const LEAST = 0.05;
const SEEN = 24;
/** Larger ones are areas, and cannot be overlooked. */
const LARGEST = 600;
const SCALE = 0.5;

interface Glance {
  name: string;
  view: Rect;
  /** Everything there, and what belongs to the thing. */
  layers: readonly Layer[];
  own: ReadonlySet<Layer>;
}

export class Eyes {
  private readonly known = new Set<Node>();
  private readonly glances: Glance[] = [];

  /** Keeps what is drawn around a thing that is about to be touched. */
  look(node: Node): void {
    const root = node.stage?.root;
    if (!root || this.known.has(node)) return;
    this.known.add(node);
    const things = [node, ...pictureOf(node, root)];
    const boxes = things.map((one) => one.worldBox());
    const [left, bottom] = [Math.min(...boxes.map(({ x }) => x)), Math.min(...boxes.map(({ y }) => y))];
    const width = Math.max(...boxes.map((box) => box.x + box.width)) - left;
    const height = Math.max(...boxes.map((box) => box.y + box.height)) - bottom;
    if (Math.min(width, height) < 1 || Math.max(width, height) > LARGEST) return;
    const view = { x: left, y: bottom, width, height };
    const layers = layersOf(root).filter((layer) => boxesMeet(boxOf(layer), view));
    const own = new Set(layers.filter((layer) => things.some((thing) => isWithin(layer.node, thing))));
    if (own.size) this.glances.push({ name: node.key, view, layers, own });
  }

  /** Things that nobody can see. */
  async faults(): Promise<string[]> {
    const painter = new Painter(new Stock());
    const hidden: string[] = [];
    for (const { name, view, layers, own } of this.glances) {
      const paint = (shown: readonly Layer[], colour?: number) =>
        painter.paint(shown, { view, scale: SCALE, ...(colour === undefined ? {} : { colour }) });
      const [all, without, alone] = [
        await paint(layers, 0xffffff),
        await paint(
          layers.filter((layer) => !own.has(layer)),
          0xffffff,
        ),
        await paint([...own]),
      ];
      let seen = 0;
      let whole = 0;
      for (let i = 0; i < all.data.length; i += 4) {
        if ((alone.data[i + 3] ?? 0) > 60) whole++;
        const apart = [i, i + 1, i + 2].reduce(
          (sum, at) => sum + Math.abs((all.data[at] ?? 0) - (without.data[at] ?? 0)),
          0,
        );
        if (apart > SEEN) seen++;
      }
      if (seen < whole * LEAST) hidden.push(`${name} cannot be seen when it is needed`);
    }
    return hidden;
  }
}

/** A find's touch area lies over its picture. */
function pictureOf(area: Node, root: Node): Node[] {
  const [, id] = /^(.+)_touchShowNode$/.exec(area.key) ?? [];
  const found: Node[] = [];
  if (id) root.walk((node) => void (node.key === `thing${id}` && node.activeInTree && found.push(node)));
  return found;
}

function boxOf({ box: { x, y, width, height }, matrix }: Layer): Rect {
  const corners = [0, 1, 2, 3].map((i) => apply(matrix, x + (i % 2) * width, y + (i > 1 ? height : 0)));
  const [left, bottom] = [Math.min(...corners.map((one) => one.x)), Math.min(...corners.map((one) => one.y))];
  return {
    x: left,
    y: bottom,
    width: Math.max(...corners.map((one) => one.x)) - left,
    height: Math.max(...corners.map((one) => one.y)) - bottom,
  };
}
