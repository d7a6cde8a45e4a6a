/** Lets a node pop up and then sway for ever, so that a still picture lives. */
import { Component } from '../../engine/scene/Component.ts';

export class Sway extends Component {
  degrees = 2;
  /** Seconds of one sway to both sides. */
  seconds = 1.6;

  override onLoad(): void {
    const { node, degrees, seconds } = this;
    const { scale } = node;
    node.scale = scale * 0.6;
    node.opacity = 0;
    node.tween().to(0.25, { scale, opacity: 255 }, { ease: 'backOut' }).start();
    const there = node
      .tween()
      .to(seconds / 2, { angle: degrees }, { ease: 'sineInOut' })
      .to(seconds / 2, { angle: -degrees }, { ease: 'sineInOut' });
    node.tween().delay(0.25).repeat(there).start();
  }
}
