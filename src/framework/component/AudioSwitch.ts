/** A switch that turns music or effects off and on, and shows which it is. */
import { Component } from '../../engine/scene/Component.ts';
import { Audio } from '../services.ts';

/** Way of the handle from the middle to either side. */
const REACH = 34;

export class AudioSwitch extends Component {
  type: 'music' | 'effect' = 'music';

  override onLoad(): void {
    this.node.on('end', () => this.turn());
    this.show(0);
  }

  private get isOn(): boolean {
    return !(this.type === 'music' ? Audio.musicMute : Audio.effectMute);
  }

  private turn(): void {
    if (this.type === 'music') Audio.musicMute = this.isOn;
    else Audio.effectMute = this.isOn;
    this.show(0.12);
  }

  private show(seconds: number): void {
    const { isOn } = this;
    const on = this.node.child('on');
    const off = this.node.child('off');
    const handle = this.node.child('switchHandle');
    if (on) on.active = isOn;
    if (off) off.active = !isOn;
    if (!handle) return;
    handle.stopTweens();
    const x = isOn ? REACH : -REACH;
    if (seconds) handle.tween().to(seconds, { x }).start();
    else handle.x = x;
  }
}
