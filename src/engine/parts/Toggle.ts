/** A switch with two states: a tap changes it, its handle slides over. */
import type { TouchEvent } from '../input/touch.ts';
import { Component } from '../scene/Component.ts';

const SLIDE_SECONDS = 0.12;

export class Toggle extends Component {
  /** Distance of the handle from the middle; it lies right when on. */
  travel = 34;
  /** Called when the player has changed the state. */
  onChange: ((on: boolean) => void) | undefined;

  private _on = true;

  /** Shows the children 'on' or 'off' and moves the child 'switchHandle'. */
  get on(): boolean {
    return this._on;
  }
  set on(value: boolean) {
    this._on = value;
    this.show(0);
  }

  override onLoad(): void {
    this.node.leastTouch = Math.max(this.node.leastTouch, 88);
    this.show(0);
  }

  override onEnable(): void {
    this.node.on('end', this.tapped);
  }

  override onDisable(): void {
    this.node.off('end', this.tapped);
  }

  private readonly tapped = (event: TouchEvent): void => {
    event.stop();
    this._on = !this._on;
    this.show(SLIDE_SECONDS);
    this.onChange?.(this._on);
  };

  private show(seconds: number): void {
    const { node, _on: isOn } = this;
    if (!node) return;
    const on = node.child('on');
    const off = node.child('off');
    const handle = node.child('switchHandle');
    if (on) on.active = isOn;
    if (off) off.active = !isOn;
    if (!handle) return;
    const x = isOn ? this.travel : -this.travel;
    handle.stopTweens();
    if (seconds > 0) handle.tween().to(seconds, { x }, { ease: 'quadOut' }).start();
    else handle.x = x;
  }
}
