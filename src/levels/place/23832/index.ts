import { effect, hide, hit, PlaceListLevel, pause, type Step, shake, show } from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { options } from './options.ts';

/** Seconds in which one sees what comes of it. */
const SEEN = 2.2;
/** How it sounds when he tries what was built too early. */
const FALLS: Readonly<Record<string, Step>> = {
  48: effect('boing'),
  47: effect('creak'),
  45: effect('fire'),
  44: effect('snap'),
  43: effect('pour'),
  42: effect('bubbles'),
  41: effect('creak'),
  40: effect('boing'),
  39: effect('pour'),
};
/** These run through and hit somebody else. */
const BELOW: ReadonlySet<string> = new Set(['43', '39']);

/** What comes too early is built for a moment all the same, and he tries it. */
export default class Level23832 extends PlaceListLevel {
  override options = options;
  /** Who stood where before he fell. */
  private fallen: { shown: Node; hidden: readonly Node[] } | undefined;

  protected override drop(piece: Node, finger: Point): boolean {
    this.getUp();
    const isRight = super.drop(piece, finger);
    const id = String(piece.data.targetId);
    const { site } = this.dict;
    const isTooEarly = options.items[id]?.needs?.some((step) => !this.isDone(step));
    if (!isRight && isTooEarly && site && hit.anchor(piece, site, finger)) this.fall(id);
    return isRight;
  }

  private fall(id: string): void {
    const [shown, sounds] = [this.find(`fall${id}`), FALLS[id]];
    if (!shown || !sounds) return;
    const gone = BELOW.has(id) ? ['ferry'] : ['walker', 'rider', 'strands'];
    const hidden = gone.flatMap((name) => this.find(name) ?? []).filter(({ active }) => active);
    const [he] = hidden;
    // He has not gone anywhere: on the rope, or on his bank.
    if (id === '45' && he) shown.setPosition(he.x, he.y);
    const fallen = { shown, hidden };
    this.fallen = fallen;
    this.run([hide(hidden.map(({ key }) => key)), show(shown.key), sounds, shake(shown.key), pause(SEEN)], () => {
      if (this.fallen === fallen) this.getUp();
    });
  }

  /** He is back where he was, at the latest when the next thing comes. */
  private getUp(): void {
    if (!this.fallen) return;
    this.fallen.shown.active = false;
    for (const node of this.fallen.hidden) node.active = true;
    this.fallen = undefined;
  }
}
