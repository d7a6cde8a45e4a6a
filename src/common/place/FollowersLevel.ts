import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Placed, PlaceListLevel } from './PlaceListLevel.ts';

/** Who has been helped gives somebody else the idea: that one finds their own thing, and its card is gone. */
export class FollowersLevel extends PlaceListLevel {
  /** What comes by itself, by the thing that it follows. */
  protected readonly followers: Readonly<Record<string, readonly (number | string)[]>> = {};
  /** Seconds until the next one has understood. */
  protected readonly followsAfter: number = 0.7;
  /** They say their line, too: in a bubble of their own. */
  protected readonly followersTalk: boolean = false;

  protected override settle(id: string, item: Placed, target: Node): void {
    super.settle(id, item, target);
    for (const [i, next] of (this.followers[id] ?? []).entries()) {
      this.node.after(this.followsAfter * (i + 1), () => this.follow(String(next)));
    }
  }

  /** In hand when it found its place by itself: nothing wrong about that. */
  protected override drop(piece: Node, finger: Point): boolean {
    return !this.isDone(String(piece.data.targetId)) && super.drop(piece, finger);
  }

  private follow(id: string): void {
    const { imgNode } = this.dict;
    const target = imgNode?.child(id) ?? imgNode?.find(id);
    const item = this.options.items[id];
    if (!target || !item || target.active || this.phase.isOver) return;
    for (const card of this.tray.cards) if (card.find('imgIcon')?.data.targetId === id) card.active = false;
    // Whoever has given the idea may still be speaking, and has the last word.
    const isLast = Object.keys(this.options.items).every((one) => one === id || this.isDone(one));
    super.settle(id, this.followersTalk && !isLast ? item : { ...item, line: '' }, target);
  }
}
