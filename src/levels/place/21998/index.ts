import { change, effect, hide, moveTo, PlaceListLevel, pause, show } from '../../../common/place/index.ts';
import { GUESTS, options } from './guests.ts';

/** Half the way of a car, beyond both ends of the picture. */
const AWAY = 860;
/** Seconds in which a guest says good-bye. */
const THANKS = 2;

/** Three sit at the table; whoever has a good reason is driven home, one after the other, and the next one sits down. */
export default class Level21998 extends PlaceListLevel {
  override options = options;
  private coming = GUESTS.slice(3);
  private readonly rides: string[] = [];
  private isRiding = false;

  /** The second guest also pushes her bowl away. */
  protected override isServed(who: string): boolean {
    return super.isServed(who) && (who !== 'node_2' || this.isDone('59'));
  }

  protected override afterGesture(done: string): void {
    if (done === '59') this.served('node_2');
  }

  protected override served(who: string): void {
    super.served(who);
    this.node.after(THANKS, () => {
      this.rides.push(who);
      this.ride();
    });
  }

  private ride(): void {
    const who = this.isRiding ? undefined : this.rides.shift();
    const guest = who && this.dict[who];
    if (!who || !guest) return;
    this.isRiding = true;
    const car = who === 'node_4' ? 'luxuryCar' : 'taxi';
    const away = (x: number) => change(car, (node) => void node.setPosition(x, node.y));
    this.run(
      [
        away(AWAY),
        show(car),
        effect('horn'),
        moveTo(car, { x: guest.x }, 0.7),
        pause(0.3),
        hide(who),
        moveTo(car, { x: -AWAY }, 0.7),
        hide(car),
        away(AWAY),
      ],
      () => {
        this.isRiding = false;
        this.seat(guest.x);
        this.ride();
      },
    );
  }

  /** The next one takes the free chair. */
  private seat(x: number): void {
    const next = this.dict[this.coming.shift() ?? ''];
    if (!next) return;
    next.x = x;
    next.active = true;
  }
}
