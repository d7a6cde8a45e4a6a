/** Keeps a bubble within the window through which its picture is seen, wherever the player has moved the picture. */
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** The picture's window, or the whole screen of levels without one. */
const WINDOWS: readonly string[] = ['imgParentNode', 'game'];

/** Room between a bubble and the window's edge, and below it for its tail. */
const EDGE = 8;
const TAIL = 34;
/** The tail stays this far from a bubble's corners. */
const CORNER = 56;

export class InWindow extends Component {
  /** Where the bubble would like to be, and its tail in it. */
  private home = { x: 0, y: 0, tail: 0 };
  private window: Node | undefined;

  override onLoad(): void {
    const { x, y } = this.node;
    this.home = { x, y, tail: this.node.child('tail')?.x ?? 0 };
    for (let one = this.node.parent; one && !this.window; one = one.parent)
      if (WINDOWS.includes(one.key)) this.window = one;
  }

  override update(): void {
    const { node, home, window } = this;
    const { parent } = node;
    if (!window || !parent) return;
    const [view, { width, height }] = [window.worldBox(), node.worldBox()];
    const wish = parent.toWorld(home.x, home.y);
    const { x, y } = parent.toLocal({
      x: within(wish.x, view.x + width / 2 + EDGE, view.x + view.width - width / 2 - EDGE),
      y: within(wish.y, view.y + height / 2 + TAIL, view.y + view.height - height / 2 - EDGE),
    });
    node.setPosition(x, y);
    const tail = node.child('tail');
    if (tail) tail.x = within(home.tail + home.x - x, CORNER - node.width / 2, node.width / 2 - CORNER);
  }
}

/** The middle where there is no room. */
const within = (value: number, least: number, most: number): number =>
  least > most ? (least + most) / 2 : Math.max(least, Math.min(most, value));
