/** The loading bar: runs towards the share reached, creeps on while nothing is told, and never runs backwards. */
import { Label } from '../../engine/parts/Label.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Share of the way left that is run each second, towards the goal and beyond it. */
const RUN = 8;
const CREEP = 0.08;

export class LoadingBar extends Component {
  /** Grows to the right. */
  fill: Node | undefined;
  /** Its width at the end. */
  full = 0;
  percent: Node | undefined;
  private share = 0;
  private goal = 0;
  private painted = -1;

  /** Tells which share is done. */
  go(share: number): void {
    this.goal = Math.max(this.goal, share);
  }

  override update(dt: number): void {
    const way = this.goal - this.share;
    this.share += Math.min(way > 0.01 ? way * RUN * dt : (0.98 - this.share) * CREEP * dt, 1);
    if (this.goal === 1 && way < 0.02) this.share = 1;
    const percent = Math.floor(this.share * 100);
    if (percent === this.painted) return;
    this.painted = percent;
    const label = this.percent?.get(Label);
    if (label) label.text = `${percent}%`;
    if (this.fill) this.fill.width = this.fill.height + (this.full - this.fill.height) * this.share;
  }
}
