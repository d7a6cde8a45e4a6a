/** A tower whose visitors can be led home, or sent downstairs, by hand. What is carried to the edge of the picture moves it on. */
import { type FreeDragLevel, UnseatLevel } from '../../../common/drag/index.ts';
import { clamp } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** So near to the upper or lower edge, and after so many seconds there, the house moves; units a second. */
const EDGE = 64;
const DWELL = 0.35;
const SPEED = 460;

export class Tower extends UnseatLevel {
  private atEdge = 0;

  override update(dt: number): void {
    super.update(dt);
    const { board, mm } = this.dict;
    const { window, guests } = this;
    const guest = guests?.holding;
    const held = guest ?? mm?.children[0];
    const y = held && window ? window.toLocal(held.toWorld()).y : 0;
    const past = Math.abs(y) - (window?.height ?? 0) / 2;
    const isAtEdge = board && past > -EDGE && past < (y > 0 ? EDGE : 0);
    this.atEdge = isAtEdge && this.phase.isOpen ? this.atEdge + dt : 0;
    if (!board || this.atEdge < DWELL) return;
    const { touchMoveOffset: way = 0 } = this.options;
    const before = board.y;
    board.y = clamp(before - Math.sign(y) * SPEED * dt, -way, way);
    if (guest) guest.y -= board.y - before;
  }

  /** An empty flat has a slipper by the door. */
  protected override emptied(flat: string): void {
    this.showSlipper(flat, true);
  }

  protected override fill(flat: Node, ...piece: [own: string, picture: Parameters<FreeDragLevel['fill']>[2]]): void {
    super.fill(flat, ...piece);
    this.showSlipper(flat.key, false);
  }

  private showSlipper(flat: string, isShown: boolean): void {
    const slipper = this.find(`slipper${flat}`);
    if (slipper) slipper.active = isShown;
  }
}
