/** Lets a node glide to the left for ever; after each `round` it is where it began. It starts and stops gently. */
import { Component } from '../../engine/scene/Component.ts';

export class Glide extends Component {
  /** Units a second; 0 stands, less than 0 goes the other way. */
  speed = 60;
  round = 1000;
  private now = 0;

  override start(): void {
    this.now = this.speed;
  }

  override update(dt: number): void {
    this.now += (this.speed - this.now) * Math.min(dt * 1.6, 1);
    if (Math.abs(this.now) < 0.5 && !this.speed) return;
    const x = (this.node.x - this.now * dt) % this.round;
    this.node.x = x > 0 ? x - this.round : x;
  }
}
