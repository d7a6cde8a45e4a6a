/** Whoever sits in somebody else's place can also be led out by hand: onto their own one, or down among the cards. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { Hands } from '../hands/Hands.ts';
import { hit } from '../hands/hit.ts';
import { isFree } from '../hands/Tray.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { FreeDragLevel, pieceOf } from './FreeDragLevel.ts';
import { isSitter, sitterName } from './Sitters.ts';

/** How near to their own place they are let go, where the level does not say. */
const NEAR = 90;

export class UnseatLevel extends FreeDragLevel {
  protected guests!: Hands;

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
        if (gesture.kind === 'drop') return this.leadOut(guest, gesture.at);
        this.say(guest.key);
        return false;
      },
    });
    for (const name of innocent.filter(isSitter)) {
      const guest = this.find(name);
      if (guest) this.guests.bind(guest, { drag: true });
    }
  }

  /** Nobody is left in this place. */
  protected emptied(_place: string): void {}

  /** Let go at home, below among the cards, or with somebody else, who has an answer. */
  private leadOut(guest: Node, finger: Point): boolean {
    const { window } = this;
    const { bg, move } = this.dict;
    const [place = '', pieces = []] =
      Object.entries(this.options.sits ?? {}).find(([, all]) => all.some((one) => sitterName(one) === guest.key)) ?? [];
    const name = String(pieces.find((one) => sitterName(one) === guest.key));
    const [seat, home, card] = [bg?.child(place), bg?.child(name), move?.child(`cell${name}`)];
    if (!seat || !home || !card || !window) return false;
    const isInside = boxContains(window.worldBox(), finger);
    const isHome = isInside && isFree(home) && hit.within(this.options.near ?? NEAR)(guest, home, finger);
    if (isInside && !isHome) {
      const there = this.placeUnder(guest);
      this.say((there !== place && this.firstLine(`${name}@${there}`, `@${there}`)) || guest.key);
      return false;
    }
    this.guests.release(guest);
    this.sitters.rise(seat);
    this.emptied(place);
    if (!isHome) {
      const next = move?.children.findIndex((one) => one !== card && one.active && one.toWorld().x > finger.x) ?? -1;
      if (next >= 0) move?.addChild(card, next);
      return true;
    }
    guest.stopTweens();
    guest.active = false;
    const picture = pieceOf(card)?.get(Sprite)?.picture;
    card.destroy();
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    this.fill(home, name, picture);
    return true;
  }
}
