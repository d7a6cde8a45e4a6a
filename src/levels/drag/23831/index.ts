import { cutTo, effect, Keel, type TokenOptions, TokenSwapLevel } from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** What hangs on the left, and what on the right; the rest lies in the middle. */
const LEFT: readonly number[] = [2, 4, 6, 7, 8, 12];
const RIGHT: readonly number[] = [3, 5, 9, 10, 11, 13, 15];
/** The water jar, the bed, the bath and the stone weigh double. */
const HEAVY: readonly number[] = [7, 12, 13, 15];
const weightOf = (thing: number): number =>
  (Number(RIGHT.includes(thing)) - Number(LEFT.includes(thing))) * (HEAVY.includes(thing) ? 2 : 1);
/** These stand on the bank, or swim. */
const ASHORE: readonly string[] = ['postman', 'duck', 'part_15'];
/** Degrees by which the house heels. */
const HEEL = 5;
/** How far it keels over, in such steps, when somebody tries to overload it, and for how many seconds. */
const SCARE = 2.4;
const SCARED = 0.9;

/** A house that heels is afloat: a repair has to go where it rides high, and what is heavy only there. */
export default class Level23831 extends TokenSwapLevel {
  override options = {
    closing: [effect('horn'), cutTo('away')],
    needs: { 1: [3, 8], 8: [6] },
    runs: {
      1: [effect('wind')],
      2: [effect('glass')],
      3: [effect('horn')],
      4: [effect('hammer')],
      5: [effect('knock')],
      6: [effect('cloth')],
      7: [effect('splash')],
      8: [effect('creak')],
      9: [effect('creak')],
      10: [effect('toggle')],
      11: [effect('tick')],
      12: [effect('boing')],
      13: [effect('splash')],
      14: [effect('cloth')],
      15: [effect('bonk')],
    },
  } satisfies TokenOptions;

  /** -1 when its left side lies deeper, 1 when its right one does. */
  private heel = 0;
  private readonly keel = new Keel({ x: -50, y: -300 });

  protected override hitchFor(thing: number): string | undefined {
    const weight = weightOf(thing);
    if (Math.abs(this.heel + weight) < 2) return undefined;
    const side = weight < 0 ? 'left' : 'right';
    return this.heel ? side : `${side}Heavy`;
  }

  /** Nobody believes it until the house has tried it. */
  override say(...speech: Parameters<TokenSwapLevel['say']>): number {
    const [line] = speech;
    const side = Number(line.startsWith('right')) - Number(line.startsWith('left'));
    if (side) {
      this.lean(side * SCARE);
      this.playEffect('creak');
      this.node.after(SCARED, () => this.lean());
    }
    return super.say(...speech);
  }

  protected override change(thing: number, look: string): void {
    const weight = weightOf(thing);
    this.heel += weight;
    super.change(thing, look);
    if (weight) this.lean();
  }

  private lean(heel = this.heel): void {
    const { body, areaRoot, cellar, inside } = this.dict;
    const afloat = [cellar, inside, ...(body?.children ?? []), ...(areaRoot?.children ?? [])];
    const isAfloat = (node?: Node): node is Node => node !== undefined && !ASHORE.includes(node.key);
    this.keel.lean(afloat.filter(isAfloat), -heel * HEEL);
  }
}
