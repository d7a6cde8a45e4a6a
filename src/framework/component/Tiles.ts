/** Covers the whole screen with copies of one tile, in windows of any shape. */
import { Widget } from '../../engine/parts/Widget.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';

export class Tiles extends Widget {
  override fill = 'screen' as const;
  /** The first child is the tile; one of the grid stands in the middle. */
  private tile: Node | undefined;
  private readonly places = new Set<string>();

  override align(): void {
    super.align();
    const { node } = this;
    this.tile ??= node.children[0];
    const { tile } = this;
    if (!tile) return;
    const [across, down] = [reach(node.width, tile.width), reach(node.height, tile.height)];
    for (let x = -across; x <= across; x++) for (let y = -down; y <= down; y++) this.put(tile, x, y);
  }

  private put(tile: Node, x: number, y: number): void {
    const place = `${x},${y}`;
    if (this.places.has(place)) return;
    this.places.add(place);
    if (!x && !y) return;
    const copy = cloneNode(tile);
    copy.setPosition(x * tile.width, y * tile.height);
    this.node.addChild(copy);
  }
}

/** Tiles beyond the middle one on each side. */
const reach = (length: number, tile: number): number => Math.max(Math.ceil((length / tile - 1) / 2), 0);
