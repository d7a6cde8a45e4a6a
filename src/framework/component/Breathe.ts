/** Swells and shrinks a little for ever: this way on, or somebody who breathes. */
import { Component } from '../../engine/scene/Component.ts';

export class Breathe extends Component {
  /** Width and height at the far end of each breath, as shares of the node's own. */
  width = 1.04;
  height = 1.04;
  /** Seconds of one way. */
  seconds = 0.6;

  override start(): void {
    const { node, width, height, seconds } = this;
    const { scaleX, scaleY } = node;
    const ease = { ease: 'sineInOut' } as const;
    const far = { scaleX: scaleX * width, scaleY: scaleY * height };
    const breath = node.tween().to(seconds, far, ease).to(seconds, { scaleX, scaleY }, ease);
    node.tween().repeat(breath).start();
  }
}
