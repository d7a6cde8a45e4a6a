/** Places the children of its node in a row, a column or a grid, in drawing order and without gaps for hidden ones. */
import { Component } from '../scene/Component.ts';
import type { Arranger, Node } from '../scene/Node.ts';

export class Layout extends Component implements Arranger {
  /** 'row' and 'column' leave the other direction as it is; a 'grid' fills rows from the top. */
  way: 'row' | 'column' | 'grid' = 'row';
  /** Distance of neighbours; negative ones overlap. */
  spacing = 0;
  /** Distance of the rows of a grid; as `spacing` when left out. */
  rowSpacing: number | undefined;
  /** Free space before the first and behind the last child. */
  padding = 0;
  /** 'start' begins at the left or upper edge of the node. */
  align: 'center' | 'start' = 'center';
  /** Children in a row of a grid; as many as fit when 0. */
  columns = 0;
  /** The node takes the length of what it holds. */
  resize = false;
  stale = true;

  override attached(): void {
    this.switched();
  }

  override detached(): void {
    if (this.node.arranger === this) this.node.arranger = undefined;
  }

  /** Switched off, the children stay where they are and can be moved; switched on, they are laid out again. */
  override switched(): void {
    if (!this.enabled) {
      this.detached();
      return;
    }
    this.node.arranger = this;
    this.stale = true;
    this.node.stage?.watchLayout(this.node);
  }

  /** Runs by itself before a frame is drawn; called directly, the places are right at once. */
  arrange(): void {
    const children = this.node.children.filter((child) => child.active);
    // Sorting keeps the order of children where the drawing order is the same.
    children.sort((a, b) => a.zIndex - b.zIndex);
    if (this.way === 'grid') this.layGrid(children);
    else this.layLine(children, this.way === 'row');
  }

  private layLine(children: readonly Node[], isRow: boolean): void {
    const { node, spacing, padding } = this;
    const length = lengthOf(children, isRow, spacing) + 2 * padding;
    if (this.resize && isRow) node.width = length;
    if (this.resize && !isRow) node.height = length;
    const { x, y, width, height } = node.box;
    const gap = this.align === 'center' ? ((isRow ? width : height) - length) / 2 : 0;
    let at = isRow ? x + gap + padding : y + height - gap - padding;
    for (const child of children) {
      if (isRow) child.x = at + child.anchorX * child.width;
      else child.y = at - (1 - child.anchorY) * child.height;
      at += isRow ? child.width + spacing : -child.height - spacing;
    }
  }

  private layGrid(children: readonly Node[]): void {
    const { node, spacing, padding, rowSpacing = spacing } = this;
    const rows = this.rowsOf(children);
    const heights = rows.map((row) => Math.max(...row.map((child) => child.height)));
    const height = heights.reduce((sum, one) => sum + one, 0) + rowSpacing * Math.max(rows.length - 1, 0) + 2 * padding;
    if (this.resize) node.height = height;
    const { box } = node;
    let top = box.y + box.height - padding - (this.align === 'center' ? (box.height - height) / 2 : 0);
    rows.forEach((row, i) => {
      const gap = this.align === 'center' ? (box.width - lengthOf(row, true, spacing)) / 2 : padding;
      let left = box.x + gap;
      for (const child of row) {
        child.setPosition(left + child.anchorX * child.width, top - (1 - child.anchorY) * child.height);
        left += child.width + spacing;
      }
      top -= (heights[i] ?? 0) + rowSpacing;
    });
  }

  private rowsOf(children: readonly Node[]): Node[][] {
    const room = this.node.width - 2 * this.padding;
    const rows: Node[][] = [];
    for (const child of children) {
      const row = rows.at(-1);
      const fits =
        row && (this.columns ? row.length < this.columns : lengthOf([...row, child], true, this.spacing) <= room);
      if (fits) row.push(child);
      else rows.push([child]);
    }
    return rows;
  }
}

function lengthOf(children: readonly Node[], isRow: boolean, spacing: number): number {
  const sizes = children.reduce((sum, child) => sum + (isRow ? child.width : child.height), 0);
  return sizes + spacing * Math.max(children.length - 1, 0);
}
