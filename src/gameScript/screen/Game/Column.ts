/** Keeps what lies below its node within the game's column. Only windows wider than that pay for the cut. */
import { Mask } from '../../../engine/parts/Mask.ts';
import { COLUMN, Widget } from '../../../engine/parts/Widget.ts';
import type { Node } from '../../../engine/scene/Node.ts';

export class Column extends Widget {
  override fill = 'column' as const;
  /** The column's edges, drawn where there is something beside it. */
  edges: Node | undefined;

  override align(): void {
    super.align();
    const isWide = (this.node.stage?.width ?? 0) > COLUMN;
    const mask = this.node.get(Mask);
    if (mask) mask.enabled = isWide;
    if (this.edges) this.edges.active = isWide;
  }
}
