/** Swells and shrinks a little for ever: this way on. */
import { Component } from '../../engine/scene/Component.ts';

export class Breathe extends Component {
  /** Scale at the largest. */
  most = 1.04;
  /** Seconds of one way. */
  seconds = 0.6;

  override start(): void {
    const { node, most, seconds } = this;
    const ease = { ease: 'sineInOut' } as const;
    const breath = node.tween().to(seconds, { scale: most }, ease).to(seconds, { scale: 1 }, ease);
    node.tween().repeat(breath).start();
  }
}
