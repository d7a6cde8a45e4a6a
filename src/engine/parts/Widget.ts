/**
 * Keeps a node at an edge of the visible area. It is placed and sized for the design screen of 750 × 1334; on any other
 * screen it moves and grows by as much as its edge lies further out.
 */
import { Component } from '../scene/Component.ts';
import { DESIGN, type EdgePart } from '../scene/Stage.ts';

/** The game is never wider than this; what stands at its sides keeps to the column's edges. */
export const COLUMN = 1000;

export class Widget extends Component implements EdgePart {
  /** One or two edges; nothing keeps the distance to the middle. */
  edge: '' | 'T' | 'B' | 'L' | 'R' | 'TL' | 'TR' | 'BL' | 'BR' = '';
  /**
   * 'column': the width grows with the column; 'width' and 'screen': width, or width and height, grow with the visible area;
   * 'down': the lower edge keeps its distance to the visible bottom, the upper one stays.
   */
  fill: 'none' | 'column' | 'width' | 'screen' | 'down' = 'none';

  /** What has been added to the design so far. */
  private added = { x: 0, y: 0, width: 0, height: 0 };

  override onEnable(): void {
    this.node.stage?.edges.add(this);
    this.align();
  }

  override onDisable(): void {
    this.node.stage?.edges.delete(this);
  }

  /** Called by the stage when the visible area has another shape. */
  align(): void {
    const { stage } = this.node;
    if (!stage) return;
    const { edge, fill, node } = this;
    const wider = stage.width - DESIGN.width;
    const higher = stage.height - DESIGN.height;
    const columnWider = Math.min(stage.width, COLUMN) - DESIGN.width;
    const next = { x: 0, y: 0, width: 0, height: 0 };
    if (edge.includes('T')) next.y = higher / 2 - stage.safe.top;
    if (edge.includes('B')) next.y = stage.safe.bottom - higher / 2;
    if (edge.includes('L')) next.x = -columnWider / 2;
    if (edge.includes('R')) next.x = columnWider / 2;
    if (fill === 'column') next.width = columnWider;
    if (fill === 'width' || fill === 'screen') next.width = wider;
    if (fill === 'screen') next.height = higher;
    if (fill === 'down') {
      next.height = higher / 2 - stage.safe.bottom;
      next.y = -next.height * (1 - node.anchorY);
    }
    const { x, y, width, height } = this.added;
    this.added = next;
    node.setPosition(node.x + next.x - x, node.y + next.y - y);
    node.setSize(node.width + next.width - width, node.height + next.height - height);
  }
}
