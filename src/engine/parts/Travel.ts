/** A number on its way to a goal: what scrolls and turns by itself. */
import type { EaseName } from '../art.ts';
import { EASES } from '../core/ease.ts';

export class Travel {
  private passed = 0;

  constructor(
    readonly from: number,
    readonly to: number,
    private readonly seconds: number,
    private readonly ease: EaseName = 'quadOut',
  ) {}

  get done(): boolean {
    return this.passed >= this.seconds - 1e-6;
  }

  /** The number after so many seconds more. */
  step(dt: number): number {
    this.passed += dt;
    return this.done ? this.to : this.from + (this.to - this.from) * EASES[this.ease](this.passed / this.seconds);
  }
}
