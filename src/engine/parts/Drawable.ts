/** A component that paints its node. A node has at most one. */
import { Component } from '../scene/Component.ts';
import { Change } from '../scene/Node.ts';

export abstract class Drawable extends Component {
  override attached(): void {
    this.node.drawn = this;
    this.changed();
  }

  override detached(): void {
    if (this.node.drawn === this) this.node.drawn = undefined;
  }

  override onEnable(): void {
    this.changed();
  }

  override onDisable(): void {
    this.changed();
  }

  /** Tells the view that the node looks different now. */
  protected changed(): void {
    this.node?.mark(Change.part);
  }
}
