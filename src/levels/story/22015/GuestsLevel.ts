/** Guests who like it here too much: each one needs a reason of its own to leave, and one thing makes them send for more. */

import { hit } from '../../../common/hands/hit.ts';
import { letExplain } from '../../../common/hands/innocent.ts';
import { Reach } from '../../../common/hands/Reach.ts';
import type { Rule } from '../../../common/hands/Rules.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { effect, type Step, say } from '../../../common/story/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

export interface GuestsOptions {
  /** Their finds are reasons: for the guest whom the thing was brought, or for anybody. */
  rules: readonly Rule[];
  /** The reason that does not make anybody leave, but knock over somebody else, for whom it is `knock`. */
  drink: string;
  knock: string;
  /** Who each of these reasons is for, by its guest; nothing else moves them. */
  meant: Readonly<Record<string, string>>;
  /** The reason to stay. */
  treat: string;
  /** Plays when the last one has left. */
  closing: readonly Step[];
}

const NEAR = hit.square(120);

/** Guests who can be reached are in 'targets', the one with the hiccups is in 'tipsy'. */
export const nearGuest =
  (isMeant: (who: string) => boolean = () => true): typeof NEAR =>
  (thing, room, finger) =>
    room.children.some((one) => isMeant(one.key) && NEAR(thing, one, finger));
export const anyGuest =
  (isMeant: (who: string) => boolean) =>
  (_: Node, room: Node): boolean =>
    room.children.some((one) => isMeant(one.key));

export class GuestsLevel extends SceneLevel {
  options!: GuestsOptions;
  private staying = 0;
  /** Those who have no reason yet. */
  private unmoved = 0;

  override onLevelReady(): void {
    this.staying = this.dict.targets?.children.length ?? 0;
    this.unmoved = this.staying;
    this.useWordTips();
    const reach = new Reach(this, {
      rows: this.options.rules,
      onRow: (thing, { runs = [], find, onto = 'targets', do: how }: Rule & { onto?: string }) => {
        this.playClickSound();
        const guest = find && nearest(thing, this.find(onto), onto === 'targets' ? this.listens(find) : undefined);
        // Whoever is meant listens to nobody else meanwhile.
        if (guest) this.move(guest, 'busy');
        const act = () => this.run(runs, () => guest && this.serve(guest, find));
        if (!guest) act();
        else if (how === 'drop') this.strike(thing, guest, act);
        else this.shoot(guest, act);
      },
    });
    reach.open();
    // A finger alone moves nobody.
    letExplain(this, ['landlord', 'targets'], () => reach.hands);
    this.begin([say('start')]);
  }

  /** Whom a reason can move. */
  private listens(reason: string): (one: Node) => boolean {
    const { meant, treat } = this.options;
    const others = Object.values(meant);
    return ({ key }) => reason === treat || (meant[reason] ? meant[reason] === key : !others.includes(key));
  }

  /** What is brought to somebody does its work on him. */
  private strike(thing: Node, { x, y }: Node, done: () => void): void {
    thing.stopTweens();
    thing
      .tween()
      .to(0.12, { x: x + 46, y: y + 56 }, { ease: 'quadOut' })
      .to(0.14, { angle: 34 })
      .to(0.08, { angle: -26, x: x + 12, y: y + 24 }, { ease: 'quadIn' })
      .to(0.12, { angle: 20, x: x + 36, y: y + 46 })
      .call(done)
      .start();
  }

  /** The ball finds its guest wherever he stands, and bursts there. */
  private shoot({ x, y }: Node, done: () => void): void {
    const { ball, blast, way } = this.dict;
    if (!ball || !way) return;
    blast?.setPosition(x, y);
    ball.setPosition(way.x, way.y);
    ball.active = true;
    this.playEffect('boom');
    ball
      .tween()
      .to(0.5, { x, y, angle: 540 })
      .call(() => {
        ball.active = false;
        done();
      })
      .start();
  }

  /** A guest says it himself: his bubble stands over him. */
  private answer({ x, y }: Node, line: string): Step {
    this.find('talker')?.setPosition(x, y);
    return say(line, 'reply');
  }

  private serve(guest: Node, reason: string): void {
    const { drink, treat } = this.options;
    this.react(guest, reason);
    if (reason === treat) this.conclude('lost', { words: treat, wordsAfter: 0, before: 2 });
    else if (reason === drink) this.run([this.answer(guest, reason)], () => this.stagger(guest));
    else this.leave(guest, reason);
  }

  /** Shows what the reason does to somebody. */
  private react(guest: Node, reason: string): void {
    const look = this.find(`as${reason}`);
    if (!look) return;
    for (const own of guest.children) own.active = false;
    look.setParent(guest);
    look.setPosition(0, 0);
    look.active = true;
    guest.tween().to(0.12, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
  }

  private leave(guest: Node, reason: string): void {
    this.tipHelper?.delete(reason);
    if (--this.unmoved === 0) this.foresee();
    this.run([this.answer(guest, reason)], () => {
      const door = this.find('way');
      guest
        .tween()
        .to(0.7, { x: door?.x ?? 0, y: door?.y ?? 0, scale: 0.7 })
        .to(0.2, { opacity: 0 })
        .call(() => this.farewell(guest))
        .start();
    });
  }

  /** Another key hangs on its hook again. */
  private farewell(guest: Node): void {
    guest.active = false;
    const hook = this.dict.keys?.children.find((one) => !one.child('key')?.active);
    const key = hook?.child('key');
    if (key) key.active = true;
    this.playEffect('key');
    this.staying--;
    if (this.staying > 0 || this.ending.isOver) return;
    this.conclude('won', { closing: [effect('doorbell'), ...this.options.closing] });
  }

  /** The tipsy one runs into whoever is nearest, and stays. */
  private stagger(guest: Node): void {
    const { x, y } = guest;
    const other = nearest(guest, this.find('targets'), this.listens(this.options.knock));
    if (!other) {
      this.tipHelper?.delete(this.options.knock);
      this.move(guest, 'tipsy');
      return;
    }
    this.move(other, 'busy');
    guest
      .tween()
      .to(0.3, { x: other.x + (other.x < x ? 60 : -60), y: other.y })
      .call(() => {
        this.playEffect('bonk');
        this.serve(other, this.options.knock);
      })
      .delay(0.8)
      .to(0.4, { x, y })
      .call(() => this.move(guest, 'tipsy'))
      .start();
  }

  private move(guest: Node, to: string): void {
    const layer = this.find(to);
    if (layer) guest.setParent(layer, { keepPlace: true });
  }
}

/** Among equals the first. */
function nearest(thing: Node, room: Node | undefined, listens: (one: Node) => boolean = () => true): Node | undefined {
  const here = thing.toWorld();
  const wayTo = (one: Node) => {
    const there = one.toWorld();
    return Math.hypot(there.x - here.x, there.y - here.y);
  };
  return room?.children
    .filter(listens)
    .reduce<Node | undefined>((best, one) => (best && wayTo(best) <= wayTo(one) ? best : one), undefined);
}
