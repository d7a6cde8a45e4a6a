/** Turns its node for ever. */
import { Component } from '../../engine/scene/Component.ts';

export class Spin extends Component {
  /** Degrees a second. */
  speed = 6;

  override onLoad(): void {
    const { node, speed } = this;
    node
      .tween()
      .repeat(node.tween().by(60, { angle: speed * 60 }))
      .start();
  }
}
