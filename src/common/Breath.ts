/** Its node breathes: everything on it rises and falls a little above the node's own place. */
import { Component } from '../engine/scene/Component.ts';

export class Breath extends Component {
  /** Of one breath; people side by side are not in step. */
  seconds = 2.4;

  override start(): void {
    const { node, seconds } = this;
    const { scaleY } = node;
    const breath = node
      .tween()
      .to(seconds / 2, { scaleY: scaleY * 0.985 }, { ease: 'sineInOut' })
      .to(seconds / 2, { scaleY }, { ease: 'sineInOut' });
    node.tween().repeat(breath).start();
  }
}
