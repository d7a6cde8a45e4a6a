import { RingPairsLevel } from '../../../common/machine/index.ts';

/** Seconds after which somebody who has made peace goes to see a friend, and between the friend and his enemy. */
const VISIT = 1.6;
const STEP = 1.3;

/** Two who are friends, '11+30', are no couple; but as soon as one of them has made peace, he persuades the other. */
export class FriendsLevel extends RingPairsLevel {
  /** Couples that somebody is on his way to. */
  private readonly visits: { couple: number; after: number }[] = [];
  private readonly reconciled = new Set<number>();
  private isKnown = false;

  override update(dt: number): void {
    for (const couple of this.couples)
      if (!this.reconciled.has(couple) && this.find(`lamp${couple}`)?.active === false) {
        this.reconciled.add(couple);
        for (const friend of this.friendsOf(couple)) this.visits.push({ couple: friend, after: VISIT });
      }
    for (const visit of this.visits) visit.after -= dt;
    const [next] = this.visits;
    if (!next || next.after > 0 || !this.phase.isOpen || this.bar.length) return;
    this.visits.shift();
    if (!this.reconciled.has(next.couple)) this.persuade(next.couple);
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
      .map((line) => line.split('+').map((picture) => Math.floor(Number(picture) / 2)))
      .filter((friends) => friends.includes(couple))
      .flatMap((friends) => friends.filter((one) => one !== couple));
  }
}
