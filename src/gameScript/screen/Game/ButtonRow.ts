/** The row of buttons in the bar. It moves together for many of them, and shrinks when it would leave the screen. */
import { Layout } from '../../../engine/parts/Layout.ts';

/** Room from side to side. */
const ROOM = 738;
const WIDE = { spacing: 25, scale: 1 } as const;
const DENSE = { spacing: -30, scale: 0.8 } as const;

export class ButtonRow extends Layout {
  override spacing: number = WIDE.spacing;

  /** Smaller buttons, close together. */
  set isDense(value: boolean) {
    const { spacing, scale } = value ? DENSE : WIDE;
    this.spacing = spacing;
    this.stale = true;
    for (const child of this.node.children) child.scale = scale;
  }

  override arrange(): void {
    super.arrange();
    const shown = this.node.children.filter((child) => child.active);
    const length = shown.reduce((sum, child) => sum + child.width + this.spacing, -this.spacing);
    this.node.scale = Math.min(ROOM / Math.max(length, 1), 1);
  }
}
