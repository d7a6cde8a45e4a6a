import { cutTo, moveBy, type Step, sequence, show, WritingLevel } from '../../../common/machine/index.ts';
import { Label } from '../../../engine/parts/Label.ts';

/** Seconds for a character that he scribbles; so many before the next gap, and after the one he is at, are written properly. */
const SCRIBBLE = 0.05;
const NEAR = 8;
const AHEAD = 4;

/** A clause after which the swallow fetches one more scrap of all this regret. */
const FETCHES = [2, 14, 28, 42, 56, 70, 86, 102];

const fetch = (scrap: number): Step[] => [
  sequence(moveBy('swallow', { x: -90, y: -40 }, 0.4), show(`scrap${scrap}`), moveBy('swallow', { x: 90, y: 40 }, 0.4)),
];

export default class Level22705 extends WritingLevel {
  protected override readonly comesTrue = Object.fromEntries(FETCHES.map((clause, i) => [clause, fetch(i + 1)]));
  protected override readonly closing = [cutTo('home')];

  /** Seconds since he has last scribbled something down. */
  private scribbled = 0;

  /** What flies home is as large as a tile, and hides none. Far from any gap he writes three times as fast. */
  override update(dt: number): void {
    super.update(dt);
    for (const flying of this.dict.Panel?.children ?? []) flying.scale = Math.min(flying.scale, 1.8);
    this.scribbled += dt;
    if (this.scribbled < SCRIBBLE || !this.phase.isOpen) return;
    this.scribbled = 0;
    const places = this.dict.List?.children ?? [];
    const first = places.findIndex(({ data }) => !data.over);
    const gap = places.findIndex((place, i) => i >= first && !place.data.finish && place.child('gap'));
    const last = (gap < 0 ? places.length : gap) - NEAR;
    const place = places.find(({ data }, i) => i > first + AHEAD && i < last && !data.over);
    const label = place?.get(Label);
    if (!place || !label) return;
    Object.assign(place.data, { over: true, finish: true });
    label.text = place.name;
    label.colour = this.ink;
  }
}
