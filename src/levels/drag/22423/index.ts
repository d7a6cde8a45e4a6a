import {
  change,
  cutTo,
  effect,
  hide,
  PileLevel,
  type PileOptions,
  pause,
  type Step,
  say,
  show,
} from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { WAVES } from './spots.ts';

/** Whoever holds the right hand again goes on with the waltz. */
const waltz = (member: string): Step =>
  change(`root0/${member}`, (dancer) => {
    const way = member.endsWith('l') ? 1 : -1;
    const turn = dancer
      .tween()
      .by(0.35, { angle: 7 * way, y: 9 }, { ease: 'sineInOut' })
      .by(0.35, { angle: -7 * way, y: -9 }, { ease: 'sineInOut' });
    dancer.tween().repeat(turn).start();
  });

const PAIRS = WAVES.flat().map((id) => ({ id, hands: [`${id}l`, `${id}r`] }));
export const groups: Readonly<Record<string, readonly string[]>> = Object.fromEntries(
  PAIRS.map(({ id, hands }) => [id, hands]),
);
/** Half of the evening to which somebody belongs. */
const waveOf = (name: string): number => WAVES.findIndex((wave) => wave.includes(Number.parseInt(name, 10)));
/** Seconds in which the last couple is looked at. */
const LAST = 1.6;

/** Six couples dance; then the light goes out again, and the other six hold the wrong hands. At the end the question is whose hand was on the switch. */
export default class Level22423 extends PileLevel {
  override options: PileOptions = {
    deals: 'open',
    outside: -404,
    heap: 0.72,
    dis: 88,
    groups,
    // Two halves of one thing find each other as soon as one of them is home.
    follow: [25, 28, 30, 31, 32, 33, 34, 35],
    // A cover, a box and a lid wait for what they are made for.
    needs: { '24r': ['24l'], '26r': ['26l'], '29r': ['29l'] },
    runs: Object.fromEntries(PAIRS.map(({ id, hands }) => [`place${id}`, hands.map(waltz)])),
    // Who sees a switch presses it.
    rules: [
      {
        on: 'lurks',
        again: true,
        runs: [effect('tab'), hide('bg'), show('dark'), say('switch'), effect('tab'), show('bg'), hide('dark')],
      },
    ],
    closing: [effect('tab'), show('dark', 0.1), effect('kiss'), pause(0.6), effect('tab'), cutTo('after', 0.1)],
  };
  private wave = 0;

  override onLevelReady(): void {
    super.onLevelReady();
    for (const piece of this.pieces) piece.active = waveOf(piece.key) === 0;
    for (const place of this.places) place.active = waveOf(place.key) === 0;
  }

  override lackedBy(place: Node): readonly (string | number)[] {
    return waveOf(place.key) > this.wave ? ['dark'] : super.lackedBy(place);
  }

  protected override fill(place: Node): void {
    super.fill(place);
    const isOver = this.places.every(({ key, data }) => data.isFilled || waveOf(key) > 0);
    if (this.wave > 0 || !isOver) return;
    this.wave = 1;
    const free = this.phase.hold();
    this.node.after(LAST, () =>
      this.run([effect('tab'), show('dark', 0.1), pause(0.5)], () => {
        for (const one of this.places) one.active = waveOf(one.key) > 0;
        for (const piece of this.pieces) piece.active = !piece.data.place;
        this.run([effect('tab'), hide('dark', 0.1)], free);
      }),
    );
  }
}
