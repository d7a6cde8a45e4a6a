import {
  change,
  effect,
  hide,
  moveTo,
  PlaceListLevel,
  type Step,
  show,
  together,
} from '../../../common/place/index.ts';
import { AWAY, GUESTS, KERB, options } from './guests.ts';

/** From the middle of a car to its rear window, and how small people are in it. */
const REAR = 70;
const SMALL = 0.8;
/** Seconds in which a guest says good-bye. */
const THANKS = 0.9;

/** Three sit at the table; whoever has a good reason is driven home, one after the other, and the next one sits down. */
export default class Level21998 extends PlaceListLevel {
  override options = { ...options, closing: [this.lastRide(), ...(options.closing ?? [])] };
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

  /** Nothing follows before the last guest is gone. */
  private lastRide(): Step {
    const wait: Step = (performer, scope, next) => {
      if (GUESTS.some((who) => this.dict[who]?.active)) scope.after(0.1, () => wait(performer, scope, next));
      else next();
    };
    return wait;
  }

  private ride(): void {
    const who = this.isRiding ? undefined : this.rides.shift();
    const guest = who && this.dict[who];
    if (!who || !guest) return;
    this.isRiding = true;
    const seat = guest.x;
    const car = who === 'node_4' ? 'luxuryCar' : 'taxi';
    const away = change(car, (node) => void node.setPosition(-AWAY, KERB));
    this.run(
      [
        away,
        show(car),
        effect('horn'),
        moveTo(car, { x: seat + REAR }, 0.7),
        // Behind the car's picture, and before the table.
        change(who, (node) => {
          node.zIndex = 5;
        }),
        moveTo(who, { y: KERB + 40, scale: SMALL }, 0.25),
        together(moveTo(car, { x: AWAY }, 0.8), moveTo(who, { x: AWAY - REAR }, 0.8)),
        hide([who, car]),
        away,
      ],
      () => {
        this.isRiding = false;
        this.seat(seat);
        this.ride();
      },
    );
  }

  /** The next one takes the free chair. */
  private seat(x: number): void {
    const name = this.coming.shift() ?? '';
    const next = this.dict[name];
    if (!next) return;
    next.x = x;
    next.active = true;
    // Why nobody has to go, before they have said a word.
    this.say(`stay${name.slice(5)}`);
  }
}
