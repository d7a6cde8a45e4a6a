/** A boat that leans to where more people sit: two more on one side, and it would turn over. */
import { FreeDragLevel } from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** How many more one side bears, and the degrees by which each of them tilts the boat. */
const MOST = 1;
const TILT = 3;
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

  protected override spotFor(piece: Node): Node | undefined {
    const seat = super.spotFor(piece);
    this.heavy = !seat || this.bears(seat) ? '' : sideOf(seat) < 0 ? 'left' : 'right';
    return this.heavy ? undefined : seat;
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
    const seats = this.dict.bg?.children.filter((seat) => !seat.active && this.bears(seat)) ?? [];
    this.tipHelper?.prefer(seats.map(({ key }) => key));
  }
}
