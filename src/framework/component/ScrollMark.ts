/** Shows at the edge of a scrolling text how much of it there is, and where one is. Gone when all of it can be seen. */
import { Graphics } from '../../engine/parts/Graphics.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';

export class ScrollMark extends Component {
  /** Carries the drawing; its height is the way of the mark. */
  mark: Node | undefined;

  override start(): void {
    const scroll = this.node.get(ScrollView);
    if (!scroll) return;
    scroll.onScroll = () => this.draw(scroll);
    this.draw(scroll);
  }

  private draw({ limit, share }: ScrollView): void {
    const { mark } = this;
    const pen = mark?.get(Graphics)?.clear();
    if (!mark || !pen || limit <= 0) return;
    const { width, height } = mark;
    const long = (height * height) / (height + limit);
    const top = height / 2 - (height - long) * share;
    pen.rect(-width / 2, top - long, width, long, width / 2).fill('#FF9B2E');
  }
}
