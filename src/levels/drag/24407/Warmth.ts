import { TokenSwapLevel } from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** A hot bed warms what stands on it, hot water fills the empty bowl, the whale heats its own hole; and with his beard free he dresses himself. */
const WARMS: Readonly<Record<number, readonly number[]>> = { 1: [4, 7], 2: [15], 7: [10], 16: [9] };

/** Tokens lie in their tray at about this height. */
const TRAY = { y: -404, reach: 40 };

/** Warmth spreads: not everything has to be seen to by hand. */
export class Warmth extends TokenSwapLevel {
  protected override change(thing: number, look: string): void {
    super.change(thing, look);
    this.spread(WARMS[thing] ?? [], look);
  }

  /** One after the other, and each has its say. */
  private spread([next, ...others]: readonly number[], look: string): void {
    if (!next) return;
    this.node.after(Math.max(this.speech.left, 0.8), () => {
      if (this.find(`part_${next}`)?.active) {
        // In the end nothing is left over.
        const kind = this.options.wants?.[next];
        const lies = ({ y }: Node) => Math.abs(y - TRAY.y) < TRAY.reach;
        const spared = this.dict.gold?.children.findLast(
          (one) => one.active && lies(one) && one.name.startsWith(`${kind}=`),
        );
        if (spared) spared.active = false;
        this.change(next, look);
      }
      this.spread(others, look);
    });
  }
}
