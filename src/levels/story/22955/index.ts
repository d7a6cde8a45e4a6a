import {
  bump,
  cutTo,
  effect,
  hide,
  hit,
  type Placed,
  PlaceListLevel,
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

/** The last one is asked for when all the others sleep. */
export default class Level22955 extends PlaceListLevel {
  override options = options;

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
