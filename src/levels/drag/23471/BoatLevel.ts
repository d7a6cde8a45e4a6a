/** A boat that leans to where more people sit: two more on one side, and it would turn over. */
import { FreeDragLevel } from '../../../common/drag/index.ts';
import { isFree } from '../../../common/hands/Tray.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { reachOf } from './seats.ts';

/** How many more one side bears, and the degrees by which each of them tilts the boat. */
const MOST = 1;
const TILT = 3;
/** How near to a seat, or to what is beaten there, somebody is let go. */
const NEAR = 60;
const sideOf = (seat: Node): number => Math.sign(seat.x);

export class BoatLevel extends FreeDragLevel {
  private heavy = '';

  /** Below 0 the left side lies deeper. */
  private get lean(): number {
    const taken = this.dict.bg?.children.filter(({ active }) => active) ?? [];
    return taken.reduce((sum, seat) => sum + sideOf(seat), 0);
  }

  private bears(seat: Node): boolean {
    return Math.abs(this.lean + sideOf(seat)) <= MOST;
  }

  /** The nearest of these seats: the drum before it counts as much as the seat itself. */
  private under(piece: Node, seats: readonly Node[]): Node | undefined {
    const at = piece.toWorld();
    const far = (seat: Node) => {
      const { x, y } = seat.toLocal(at);
      return Math.min(...reachOf(seat.key).map(([left, up]) => Math.hypot(x - left, y - up)));
    };
    return seats.filter((seat) => far(seat) < NEAR).sort((one, other) => far(one) - far(other))[0];
  }

  protected override spotFor(piece: Node): Node | undefined {
    const names = piece.key.split(',');
    const seat = this.under(
      piece,
      this.spots.filter((one) => isFree(one) && names.includes(one.key)),
    );
    this.heavy = !seat || this.bears(seat) ? '' : sideOf(seat) < 0 ? 'left' : 'right';
    return this.heavy ? undefined : seat;
  }

  protected override placeUnder(piece: Node): string | undefined {
    const seat = this.under(piece, this.spots);
    return seat && (this.groupOf(seat.key)?.group ?? seat.key);
  }

  protected override missed(): void {
    if (this.heavy) this.say(this.heavy);
    else super.missed();
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.dict.board
      ?.tween()
      .to(0.4, { angle: -this.lean * TILT }, { ease: 'quadInOut' })
      .start();
    this.remember();
    const seats = this.dict.bg?.children.filter((seat) => !seat.active && this.bears(seat)) ?? [];
    this.tipHelper?.prefer(seats.map(({ key }) => key));
  }

  /** Where two could have sat either way, they are seen in the end as they were put. */
  private remember(): void {
    for (const seat of this.spots) {
      const there = this.find('crew')?.child(`at${seat.key}`)?.get(Sprite);
      const picture = seat.active && seat.child('photo')?.get(Sprite)?.picture;
      if (there && picture) there.picture = picture;
    }
  }
}
