/** A tower whose visitors can be led home, or sent downstairs, by hand. What is carried to the edge of the picture moves it on. */
import { FreeDragLevel } from '../../../common/drag/index.ts';
import { isSitter, sitterName } from '../../../common/drag/Sitters.ts';
import { Hands } from '../../../common/hands/Hands.ts';
import { hit } from '../../../common/hands/hit.ts';
import { isFree } from '../../../common/hands/Tray.ts';
import { LevelConstant } from '../../../common/level/LevelConstant.ts';
import { boxContains, clamp, type Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** So near to the upper or lower edge, and after so many seconds there, the house moves; units a second. */
const EDGE = 64;
const DWELL = 0.35;
const SPEED = 460;

export class Tower extends FreeDragLevel {
  private guests!: Hands;
  private atEdge = 0;

  override onLevelReady(): void {
    const { innocent } = this;
    this.innocent = innocent.filter((name) => !isSitter(name));
    super.onLevelReady();
    this.innocent = innocent;
    this.guests = new Hands({
      phase: this.phase,
      onTake: (guest) => {
        guest.angle = 0;
      },
      onGesture: (guest, gesture) => {
        if (gesture.kind === 'drop') return this.rehouse(guest, gesture.at);
        this.say(guest.key);
        return false;
      },
    });
    for (const name of innocent.filter(isSitter)) {
      const guest = this.find(name);
      if (guest) this.guests.bind(guest, { drag: true });
    }
  }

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

  protected override fill(spot: Node, ...piece: [own: string, picture: Parameters<FreeDragLevel['fill']>[2]]): void {
    super.fill(spot, ...piece);
    const slipper = this.find(`slipper${spot.key}`);
    if (slipper) slipper.active = false;
  }

  /** The card of whoever is a guest in this flat, as long as nobody has placed it. */
  private guestCard(flat: string): Node | undefined {
    return this.dict.move?.child(`cell${this.options.sits?.[flat]?.[0]}`);
  }

  /** A guest was let go: at home, downstairs among the cards, or with somebody else. */
  private rehouse(guest: Node, finger: Point): boolean {
    const { window } = this;
    const { bg, move } = this.dict;
    const [flat = '', [piece] = []] =
      Object.entries(this.options.sits ?? {}).find(([, [one = '']]) => sitterName(one) === guest.key) ?? [];
    const name = String(piece);
    const [seat, home] = [bg?.child(flat), bg?.child(name)];
    if (!seat || !home || !window) return false;
    const isInside = boxContains(window.worldBox(), finger);
    const isHome = isInside && isFree(home) && hit.within(this.options.near ?? 0)(guest, home, finger);
    if (isInside && !isHome) {
      const place = this.placeUnder(guest);
      this.say((place !== flat && this.firstLine(`${name}@${place}`, `@${place}`)) || guest.key);
      return false;
    }
    this.guests.release(guest);
    const card = this.guestCard(flat);
    this.sitters.rise(seat);
    const slipper = this.find(`slipper${flat}`);
    if (slipper) slipper.active = true;
    if (!isHome) {
      const next = move?.children.findIndex((one) => one !== card && one.active && one.toWorld().x > finger.x) ?? -1;
      if (card && next >= 0) move?.addChild(card, next);
      return true;
    }
    guest.stopTweens();
    guest.active = false;
    card?.destroy();
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    this.fill(home, name, undefined);
    return true;
  }
}
