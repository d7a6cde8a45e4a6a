/*
 * Runs a parcel counter where customers step up one at a time, answer two questions and are given
 * a parcel by dragging. `Reach` turns touches into rows, and `onRow` sends each to `give`,
 * `showWaybill` or an entry of `taps`. `give`, and `ask` for the fraud, move the queue on through
 * `served` and `next`. The shared state is `waiting` and `customer`: whoever steps up is shifted
 * out of `waiting`, so an empty `waiting` with a customer present means the last one is being
 * served.
 */
import { Reach } from '../../../common/hands/Reach.ts';
import type { Rule } from '../../../common/hands/Rules.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { cutTo, effect, hit } from '../../../common/story/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { CALLED, CUSTOMERS, type Customer, FRAUD, linesOf } from './customers.ts';
import { DeskPhone } from './DeskPhone.ts';

const COUNTER = 'standPeople';

/** Eight people without a code: give each the right parcel, send one away, and call the one who does not come. */
export default class Level22004 extends SceneLevel {
  readonly options = { lines: CUSTOMERS.map(linesOf) };
  /**
   * A copy, because the queue is emptied with `shift` while `CUSTOMERS` is still searched by
   * position in `served` and looped over in `showWaybill`.
   */
  private waiting = [...CUSTOMERS];
  private customer: Customer | undefined;
  /** What the fraud was asked. */
  private readonly asked = new Set<string>();
  private readonly desk = new DeskPhone(this, CUSTOMERS, (who) => this.call(who));

  /** What a tap does, by the name of the thing. */
  private readonly taps: Readonly<Record<string, () => void>> = {
    btnAskPhoneNumber: () => this.ask('number'),
    btnAskName: () => this.ask('name'),
    phone: () => this.desk.open(),
    // Has a row with nothing to do, whereas `phoneView`, which encloses it, closes the phone.
    phoneBox: () => {},
    phoneView: () => this.desk.close(),
    btnSearch: () => this.desk.search(),
    btnCall: () => this.desk.call(),
    tape: () => void this.say('tape'),
    expressWaybill: () => this.showWaybill(undefined),
    [COUNTER]: () => this.customer && void this.say(linesOf(this.customer).open),
    ...Object.fromEntries([...'0123456789'].map((digit) => [`num${digit}`, () => this.desk.press(digit)])),
  };

  override onLevelReady(): void {
    this.useWordTips();
    this.begin();
    const parcels = CUSTOMERS.map(({ parcel }) => `parcel${parcel}`);
    const rows: Rule[] = [
      ...Object.keys(this.taps).map((on): Rule => ({ on, again: true })),
      ...parcels.flatMap((on): Rule[] => [
        { on, again: true },
        { on, do: 'drop', onto: COUNTER, hit: hit.finger, again: true },
      ]),
    ];
    new Reach(this, {
      rows,
      steady: true,
      grip: { speed: 800 },
      onRow: (thing, { do: how }) => {
        if (how === 'drop') this.give(thing);
        else if (thing.key.startsWith('parcel')) this.showWaybill(thing.key);
        else {
          this.playClickSound();
          this.taps[thing.key]?.();
        }
      },
    }).open();
    this.tremble();
    this.next();
  }

  /** Parcel six cannot keep still. */
  private tremble(): void {
    const parcel = this.find('parcel6/box');
    const shake = parcel
      ?.tween()
      .to(0.1, { angle: -5 })
      .to(0.1, { angle: 0 })
      .to(0.1, { angle: 5 })
      .to(0.1, { angle: 0 });
    if (parcel && shake) parcel.tween().repeat(shake.delay(1)).start();
  }

  /** The next one comes to the counter; whoever has to be called stays away. */
  private next(): void {
    this.stand(this.customer, false);
    // The one who must be called is left at the head of `waiting` and the counter stays empty, so
    // that `call` can still find and shift him.
    this.customer = this.waiting[0]?.who === CALLED ? undefined : this.waiting.shift();
    if (this.customer) this.welcome();
    else this.say('empty');
  }

  private welcome(): void {
    this.stand(this.customer, true);
    const release = this.phase.hold();
    this.node.after(0.3, () => {
      release();
      if (this.customer) this.say(linesOf(this.customer).open);
    });
  }

  private stand(customer: Customer | undefined, there: boolean): void {
    if (!customer) return;
    const person = this.find(customer.who);
    if (person) person.active = there;
  }

  private ask(what: 'name' | 'number'): void {
    const { customer } = this;
    if (!customer) return;
    this.say(linesOf(customer)[what]);
    if (customer.who !== FRAUD) return;
    this.asked.add(what);
    // A set counts a repeated question once, so asking for the name twice gives size 1 and the
    // fraud stays; only name and number together send him off.
    if (this.asked.size < 2) return;
    this.served(customer);
    this.speak(linesOf(customer).right, () => this.next());
  }

  private call(who: string): void {
    const [next] = this.waiting;
    // The call works only with nobody at the counter, the right person on the line and that person
    // next in the queue; otherwise the queue is untouched.
    if (this.customer || who !== CALLED || next?.who !== CALLED) {
      this.say('busy');
      return;
    }
    this.customer = this.waiting.shift();
    this.welcome();
  }

  private give(parcel: Node): void {
    const { customer } = this;
    if (!customer) return;
    // The fraud can be given nothing, not even the parcel listed under his own entry.
    const isRight = customer.who !== FRAUD && parcel.key === `parcel${customer.parcel}`;
    parcel.active = false;
    const given = this.find(parcel.key.replace('parcel', 'given'));
    if (given) given.active = true;
    // The ending is announced before the line is spoken, but only once it is settled: by a wrong
    // parcel, or by a right one with nobody left waiting.
    if (!isRight || !this.waiting.length) this.ending.expect(isRight ? 'won' : 'lost');
    this.speak(linesOf(customer)[isRight ? 'right' : 'wrong'], () => {
      if (!isRight) {
        this.conclude('lost', { before: 0.2 });
        return;
      }
      this.served(customer);
      if (given) given.active = false;
      if (this.waiting.length) this.next();
      else this.conclude('won', { closing: [effect('pop'), cutTo('party')] });
    });
  }

  /** Nothing can be done while this is said. */
  private speak(line: string, then: () => void): void {
    const release = this.phase.hold();
    // What `say` returns serves as the delay, so `then` runs when that time is up and the hold has
    // been released.
    this.node.after(this.say(line), () => {
      release();
      then();
    });
  }

  private served(customer: Customer): void {
    // Tips go by place in `CUSTOMERS` counted from 1, not by parcel number.
    this.tipHelper?.delete(CUSTOMERS.indexOf(customer) + 1);
  }

  private showWaybill(parcel: string | undefined): void {
    const view = this.find('expressWaybill');
    if (!view) return;
    // Without a parcel the view closes and every bill is switched off; with `parcel3` only `bill3`
    // stays on.
    view.active = parcel !== undefined;
    for (const { parcel: name } of CUSTOMERS) {
      const bill = this.find(`bill${name}`);
      if (bill) bill.active = parcel === `parcel${name}`;
    }
  }
}
