/** A scrolling list of any length from a handful of nodes: what leaves the window at one end comes back at the other. */
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';

interface Row {
  node: Node;
  /** Place in the list that it shows; -1 = none. */
  index: number;
}

export class RecycleScroll extends Component {
  /** The row that is copied; the first child of the scroll view's content when left out. */
  item: Node | undefined;
  /** Free room between two rows, and before the first and after the last one. */
  spacing = 0;
  /** Fills a row: called for every item that comes into view, and for all of them when the list is built. */
  onItemRender: ((index: number, node: Node) => void) | undefined;
  onItemClicked: ((index: number, node: Node) => void) | undefined;

  private count = 0;
  private readonly rows: Row[] = [];

  /** Length of the list. Setting it, after the callbacks, builds the list anew and keeps the place scrolled to. */
  get numItems(): number {
    return this.count;
  }
  set numItems(count: number) {
    this.count = count;
    const scroll = this.node.get(ScrollView);
    const content = scroll?.content ?? this.node.find('content');
    this.item ??= content?.children[0];
    const { item } = this;
    if (!scroll || !content || !item) return;
    scroll.onScroll = () => this.fill();
    item.active = false;
    content.height = count * this.pitch + this.spacing;
    const visible = Math.ceil((content.parent?.height || this.node.height) / this.pitch) + 1;
    while (this.rows.length < Math.min(visible, count)) this.rows.push(this.makeRow(content, item));
    for (const row of this.rows) row.index = -1;
    if (scroll.offset > scroll.limit) scroll.scrollTo(1);
    else scroll.arrange();
    this.fill();
  }

  private get pitch(): number {
    return (this.item?.height ?? 0) + this.spacing;
  }

  private makeRow(content: Node, item: Node): Row {
    const row: Row = { node: cloneNode(item), index: -1 };
    row.node.on('end', () => this.onItemClicked?.(row.index, row.node));
    content.addChild(row.node);
    return row;
  }

  /** Every place in view gets the row that belongs to it; a row whose place stayed is left alone. */
  private fill(): void {
    const { rows, count, pitch } = this;
    const offset = this.node.get(ScrollView)?.offset ?? 0;
    const first = Math.min(Math.max(Math.floor(offset / pitch), 0), Math.max(count - rows.length, 0));
    for (let i = 0; i < rows.length; i++) {
      const index = first + i;
      const row = rows[index % rows.length];
      if (!row || row.index === index) continue;
      row.index = index;
      row.node.active = index < count;
      if (index >= count) continue;
      const parent = row.node.parent;
      const top = parent ? parent.box.y + parent.height : 0;
      row.node.y = top - this.spacing - index * pitch - (1 - row.node.anchorY) * row.node.height;
      this.onItemRender?.(index, row.node);
    }
  }
}
