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
  show,
  spot,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { AWAY, HOUSE, roomAt, YEAR } from './rooms.ts';

/** As their names say: the great one only sleeps when the little one does. */
const AFTER: Readonly<Record<string, string[]>> = { 12: ['11'], 21: ['20'], 24: ['23'] };

const ALL = Array.from({ length: 24 }, (_, i) => String(i + 1));

/** A floor is full when its own and whoever begins the next season are asleep. */
const FLOORS = [ALL.slice(0, 7), ALL.slice(7, 13), ALL.slice(13, 19)];

/** Everybody has a room of their own; whoever stands before the wrong one goes back. One more month is left when all are taken. */
const options: PlaceListOptions = {
  hit: hit.within(78),
  items: Object.fromEntries(ALL.map((id) => [id, { ...(AFTER[id] && { needs: AFTER[id] }) }])),
  before: FLOORS,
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
    const floor = FLOORS.findIndex((all) => all.includes(id));
    if (FLOORS[floor]?.every((one) => this.isDone(one))) {
      this.node.after(0.2, () => this.turnTo(floor + 1));
      // Only in spring does everybody hold what is theirs.
      this.node.after(1.9, () => this.say(`wind${floor + 1}`));
    }
    if (!ALL.every((one) => this.isDone(one))) return;
    this.node.after(1.4, () => this.turnTo(YEAR));
    this.node.after(2.2, () => {
      this.say('left');
      this.speech.keep();
    });
  }

  /** The next floor comes down like a lift; at the end all stand one on the other. */
  private turnTo(floor: number): void {
    const picture = this.dict.imgNode;
    const seconds = floor === YEAR ? 0 : 0.45;
    const go = (name: string, [x, y]: readonly number[], scale = 1): void => {
      const [left, top] = spot(x ?? 0, y ?? 0);
      picture?.child(name)?.tween().to(seconds, { x: left, y: top, scale }, { ease: 'quadInOut' }).start();
    };
    for (const [i, id] of ALL.entries()) {
      const [x, y, scale] = roomAt(i, floor);
      go(id, [x, y], scale);
      go(`part_${id}`, [x, y], scale);
    }
    for (let other = 0; other < YEAR; other++) go(`floor${other}`, [HOUSE[0], HOUSE[1] + (floor - other) * AWAY]);
    if (floor !== YEAR) return;
    this.run([show('court')]);
    go('old', [500, 410]);
    go('leap', [500, 704], 0.78);
  }

  protected override afterGesture(done: string): void {
    if (done === 'leap') this.speech.release();
  }
}
