import { BasketLevel, type BasketOptions, cutTo, effect, hide, type Step, show } from '../../../common/drag/index.ts';

const ASKS = [10, 11, 12, 13, 14, 15, 16, 17];
/** Now and then a neighbour looks out and shows what she means, by the line that asks. */
const SHOWN: Readonly<Record<string, string>> = { 12: 'burnt', 14: 'smeared', 16: 'torn' };

/**
 * She shouts from five floors up what a thing is good for, and the wind takes half of it. What was misheard with a
 * request comes back twice; the third time it is hauled up. The eighth basket does not come down empty.
 */
export const options = {
  asks: ASKS,
  runs: Object.fromEntries(ASKS.map((id): [number, Step[]] => [id, [hide(`bg/${id}`)]])),
  closing: [effect('creak'), cutTo('served')],
} satisfies BasketOptions;

export default class Level23588 extends BasketLevel {
  /** How often something was misheard, by the number of the request. */
  private readonly misheard: Record<number, number> = {};

  override say(...[line, bubble, how]: Parameters<BasketLevel['say']>): number {
    const window = SHOWN[line];
    if (window) this.run([show(window, 0.2)]);
    const seconds = super.say(line, bubble, how);
    if (line === 'wrong' || line.startsWith('not')) {
      const request = this.goodsIndex;
      const times = (this.misheard[request] ?? 0) + 1;
      this.misheard[request] = times;
      this.options = { ...this.options, strict: times > 2 };
      if (!this.options.strict)
        this.node.after(seconds, () => {
          if (this.goodsIndex === request) this.say(this.currentName, 'tip', { stays: true });
        });
    }
    return seconds;
  }
}
