/** Plays a sound when its node is touched. */
import { Component } from '../../engine/scene/Component.ts';
import { Audio } from '../services.ts';

export class TouchSound2 extends Component {
  /** Name of a sound of the shell. */
  clickSound = 'click';

  override onLoad(): void {
    this.node.on('start', () => Audio.playEffect(this.clickSound));
  }
}
