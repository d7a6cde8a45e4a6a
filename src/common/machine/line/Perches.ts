/** Bee games in which whoever comes settles on the line, each in a place of its own, and shows its child 'rest' there. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import { BeeGame } from './BeeGame.ts';
import type { BeeItem } from './BeeItem.ts';
import { Solid } from './Solid.ts';
import { even } from './stroke.ts';

/** How near somebody has to be to sit down. */
const SITS = 16;

export abstract class Perches extends BeeGame {
  /** Pixels of line that one of them needs. */
  protected room = 34;
  private readonly places = new Map<BeeItem, Point>();

  /** The node 'middle' goes to the middle of what was drawn. */
  protected override onFirstDrawEndCallBack(): void {
    super.onFirstDrawEndCallBack();
    const { middle } = this.dict;
    const { lineBody } = this.line;
    if (!middle || !lineBody) return;
    middle.setPosition(lineBody.node.x, lineBody.node.y);
    middle.active = true;
    middle.opacity = 0;
    middle.tween().to(0.4, { opacity: 255 }).start();
  }

  protected override deal(): void {
    if (this.dict.middle) this.dict.middle.active = false;
    this.places.clear();
    this.line.kind = 'static';
    super.deal();
  }

  /** Their own place on the line; the nearest free one at first, and nothing when all are taken. */
  protected placeOf(item: BeeItem, counts: (place: Point) => boolean = () => true): Point | undefined {
    const own = this.places.get(item);
    if (own) return own;
    const taken = [...this.places.values()];
    const [nearest] = even(this.linePoints, this.room)
      .filter((place) => counts(place) && taken.every((other) => distance(place, other) > this.room * 0.8))
      .sort((a, b) => distance(a, item.node.position) - distance(b, item.node.position));
    if (nearest) this.places.set(item, nearest);
    return nearest;
  }

  override onLevelUpdate(): void {
    for (const [item, { x, y }] of this.places) {
      const { node, enabled } = item;
      if (!enabled || !node.isValid || distance(node.position, { x, y }) > SITS) continue;
      item.enabled = false;
      node.get(Solid)?.leave();
      node.setPosition(x, y);
      const rest = node.child('rest');
      if (rest) rest.active = true;
      this.playSound('settled');
    }
  }
}
