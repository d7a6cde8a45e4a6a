/** One repair after the other, each with seconds of its own: the bar shows them, and somebody is disturbed when they have run out. */
import type { Node } from '../../engine/scene/Node.ts';
import { LevelClock } from '../level/LevelClock.ts';
import type { Step } from '../telling/Cue.ts';
import { FixSceneLevel, type FixSceneOptions } from './FixSceneLevel.ts';

export interface TimedStepOptions extends FixSceneOptions {
  /** Seconds for each repair; they stand still while somebody speaks. */
  pace: number;
  /** What happens before the level is lost. */
  late?: readonly Step[];
}

/** The clock only counts the seconds in which somebody may act: it never ends by itself. */
const FOR_EVER = 99_999;

export class TimedStepLevel extends FixSceneLevel {
  declare options: TimedStepOptions;
  private left = 0;
  /** Nobody is hurried before the first touch. */
  private hasBegun = false;

  override onLevelReady(): void {
    this.left = this.options.pace;
    super.onLevelReady();
    new LevelClock(this, FOR_EVER, { onTick: () => this.tick() }).start();
  }

  protected override take(thing: Node): void {
    this.hasBegun = true;
    super.take(thing);
  }

  protected override score(points: number): void {
    if (points) this.left = this.options.pace;
    super.score(points);
  }

  protected override updateProgress(): void {
    const { left, options } = this;
    this.frame.fill(left / options.pace, `${left}秒`, 0.6);
  }

  private tick(): void {
    if (!this.hasBegun || !this.phase.isOpen) return;
    this.left--;
    this.updateProgress();
    if (this.left > 0) return;
    this.phase.hold();
    this.run(this.options.late ?? [], () => this.conclude('lost', { before: 0 }));
  }
}
