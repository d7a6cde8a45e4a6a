import { RingPairsLevel } from '../../../common/machine/index.ts';
import { MISTAKEN } from './texts.ts';

/** Seconds after which somebody who has made peace goes to see a friend, and between the friend and his enemy. */
const VISIT = 1.6;
const STEP = 1.3;

/** What is left of the colours of the tiers when the last couple sits there at night, and of the guests, who have to be told apart. */
const DARK = [0.42, 0.38, 0.72] as const;
const LIT = [0.94, 0.9, 1] as const;
/** Seconds in which a lamp's share of the light fades. */
const FADES = 1.5;

/** Two who are friends, '11+30', are no couple; but as soon as one of them has made peace, he persuades the other. With every lamp that goes out the night comes nearer. */
export class FriendsLevel extends RingPairsLevel {
  /** Couples that somebody is on his way to. */
  private readonly visits: { couple: number; after: number }[] = [];
  private readonly reconciled = new Set<number>();
  private isKnown = false;
  /** How much of the night has come. */
  private dusk = 0;

  override update(dt: number): void {
    for (const couple of this.couples)
      if (!this.reconciled.has(couple) && this.find(`lamp${couple}`)?.active === false) {
        this.reconciled.add(couple);
        for (const friend of this.friendsOf(couple)) this.visits.push({ couple: friend, after: VISIT });
      }
    this.darken(dt);
    for (const visit of this.visits) visit.after -= dt;
    const [next] = this.visits;
    if (!next || next.after > 0 || !this.phase.isOpen || this.bar.length) return;
    this.visits.shift();
    if (!this.reconciled.has(next.couple)) this.persuade(next.couple);
  }

  private darken(dt: number): void {
    const count = this.couples.length;
    this.dusk = Math.min(this.dusk + dt / FADES / count, this.reconciled.size / count);
    const { night, cake } = this.dict;
    if (night) night.opacity = 255 * this.dusk;
    const tintOf = (colours: readonly number[]) =>
      colours.reduce((all, left) => all * 256 + Math.round(255 * (1 - (1 - left) * this.dusk)), 0);
    if (cake) cake.tint = tintOf(DARK);
    const tint = tintOf(LIT);
    for (const { tiles } of this.rings)
      for (const { img, isEnd } of tiles) if (img.isValid) img.tint = isEnd ? 0xffffff : tint;
  }

  private persuade(couple: number): void {
    const [one, other] = this.rings
      .flatMap(({ tiles }) => tiles)
      .filter(({ node, isEnd }) => !isEnd && node.data.colorId === couple);
    if (!one || !other) return;
    const release = this.phase.hold();
    // The first visit is explained.
    const first = this.isKnown ? 0 : STEP;
    if (first) this.say('visit');
    this.isKnown = true;
    this.node.after(first, () => this.pushData(one));
    this.node.after(first + STEP, () => this.pushData(other));
    this.node.after(first + STEP + 0.3, release);
  }

  private get couples(): readonly number[] {
    return (this.dict.icons?.children ?? []).filter((_, i) => i % 2 === 0).map(({ key }) => Number(key) / 2);
  }

  private friendsOf(couple: number): number[] {
    return this.refusals
      .filter((line) => !(line in MISTAKEN))
      .map((line) => line.split('+').map((picture) => Math.floor(Number(picture) / 2)))
      .filter((friends) => friends.includes(couple))
      .flatMap((friends) => friends.filter((one) => one !== couple));
  }
}
