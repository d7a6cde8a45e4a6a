/** Follows the finger, so that a touch that began on it also ends on it, wherever it is carried. */

import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Component } from '../../../engine/scene/Component.ts';

export class Carried extends Component {
  override start(): void {
    this.node.on('move', this.follow);
  }

  override onDestroy(): void {
    this.node.off('move', this.follow);
  }

  private readonly follow = ({ dx, dy }: TouchEvent): void => {
    const { node } = this;
    node.setPosition(node.x + dx, node.y + dy);
  };
}
