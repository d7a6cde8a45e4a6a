/** A component that paints its node. A node has at most one. */
import { Component } from '../scene/Component.ts';
import { Change } from '../scene/Node.ts';

export abstract class Drawable extends Component {
  /** What was asked for does not exist: a plain stand-in of the node's size shows instead. */
  missing = false;

  override attached(): void {
    this.node.drawn = this;
    this.changed();
  }

  override detached(): void {
    if (this.node.drawn === this) this.node.drawn = undefined;
    this.changed();
  }

  override switched(): void {
    this.changed();
  }

  /** Tells the view that the node looks different now. */
  protected changed(): void {
    this.node?.mark(Change.part);
  }
}
