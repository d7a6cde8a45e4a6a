import { cutTo, effect, hop, type TokenOptions, TokenSwapLevel } from '../../../common/drag/index.ts';

/** One thing is in the way of nearly all the others, and digging on only makes it grow. What it held up follows from each other. */
export default class Level24335 extends TokenSwapLevel {
  override options = {
    needs: { 2: [1], 6: [5], 7: [2], 8: [6], 9: [1, 6] },
    closing: [effect('waves'), cutTo('surf')],
    wants: { 1: 'old', 2: 'old', 3: 'old', 4: 'old', 5: 'new', 6: 'new', 7: 'new', 8: 'new', 9: 'new' },
    runs: {
      1: [effect('waves')],
      2: [effect('splash')],
      3: [effect('cow')],
      4: [effect('hammer')],
      5: [effect('rise')],
      6: [effect('hammer')],
      7: [effect('pop')],
      8: [effect('engine')],
      9: [effect('coin')],
    },
  } satisfies TokenOptions;

  protected override change(thing: number, way: string): void {
    super.change(thing, way);
    const line = this.secondsOf(String((this.changed.has(thing) ? 100 : 200) + thing));
    this.node.after(line + 1, () => this.complain());
  }

  /** When nothing is as it was, whoever still gives him work speaks up. */
  private complain(): void {
    const open = Object.keys(this.options.wants)
      .map(Number)
      .filter((thing) => !this.changed.has(thing));
    const [wrong] = open;
    if (this.phase.isOver || wrong === undefined || open.some((thing) => !this.worse.has(thing))) return;
    const thing = this.find(`${this.worse.get(wrong)}_${wrong}`);
    if (thing) hop(thing, 1.2);
    this.say(String(200 + wrong));
  }
}
