import {
  bump,
  change,
  effect,
  hide,
  moveTo,
  PlaceListLevel,
  type Step,
  show,
  together,
} from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { AWAY, BOWLS, GUESTS, KERB, LEFT, options, SEATS } from './guests.ts';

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
  private gone = 0;

  /** No reason, one more bowl: it stands before whoever was given it, and before who sits there next. */
  protected override drop(piece: Node, finger: Point): boolean {
    const at = piece.toWorld();
    const isRight = super.drop(piece, finger);
    const seat = SEATS.findIndex((_, i) => {
      const { x = 0, y = 0, width = 0, height = 0 } = this.dict[`chair${i + 1}`]?.worldBox() ?? {};
      return Math.abs(at.x - x - width / 2) < width * 0.6 && at.y > y - height / 4;
    });
    const next = BOWLS.map((nth) => this.dict[`more${seat + 1}${nth}`]).find((bowl) => bowl && !bowl.active);
    if (!isRight && next) this.run([show(next.key), bump(next.key)]);
    return isRight;
  }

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
        if (this.gone < LEFT.length) this.run([show(`left${this.gone++}`), effect('write')]);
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
