import {
  bump,
  cutTo,
  effect,
  FollowersLevel,
  hide,
  hit,
  type Placed,
  type PlaceListOptions,
  remark,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** As their names say: the great one only sleeps when the little one does. */
const AFTER: Readonly<Record<string, string[]>> = { 12: ['11'], 21: ['20'], 24: ['23'] };

const ALL = Array.from({ length: 24 }, (_, i) => String(i + 1));

/** Everybody has a palace of their own; whoever stands before the wrong one goes back. One more month is left when all doors are taken. */
const options: PlaceListOptions = {
  hit: hit.within(50),
  items: Object.fromEntries(ALL.map((id) => [id, { ...(AFTER[id] && { needs: AFTER[id] }) }])),
  // Who is called a little full is not full.
  rules: [
    {
      on: 'leap',
      do: 'drop',
      onto: '8',
      done: 'leap',
      needs: ALL,
      uses: true,
      runs: [effect('pop'), hide('leap'), bump('8')],
    },
    { on: 'leap', again: true, runs: [remark('leap')] },
  ],
  opening: [remark('cloth')],
  closing: [effect('steps'), cutTo('full')],
};

/** Whoever is brought home leaves the door open: the next days of the year find theirs by themselves. */
export default class Level22955 extends FollowersLevel {
  override options = options;
  protected override readonly followers = { 1: [2, 3], 4: [5, 6], 8: [9, 10], 13: [14, 15], 16: [17, 18] };
  protected override readonly followsAfter = 1.5;
  protected override readonly followersTalk = true;

  /** All are asleep, and one still stands there. */
  protected override settle(id: string, item: Placed, target: Node): void {
    super.settle(id, item, target);
    if (!ALL.every((one) => this.isDone(one))) return;
    this.node.after(2.2, () => {
      this.say('left');
      this.speech.keep();
    });
  }

  protected override afterGesture(done: string): void {
    if (done === 'leap') this.speech.release();
  }
}
