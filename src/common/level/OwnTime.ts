/** The seconds that a level allows where no shell keeps the time: they run from the first move on. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { LevelClock, showSecondsLeft } from './LevelClock.ts';
import type { SceneLevel } from './SceneLevel.ts';

export class OwnTime {
  /** Seconds gone by or lost. */
  used = 0;
  private clock: LevelClock | undefined;
  private readonly label: Label | undefined;

  constructor(
    private readonly level: SceneLevel,
    shownOn: Node | undefined,
    private readonly allowed: number,
  ) {
    this.label = shownOn?.get(Label);
    if (shownOn) shownOn.active = level.useCountDown;
    this.show();
  }

  /** Does nothing where the shell keeps the time. */
  begin(): void {
    if (!this.level.useCountDown || this.clock) return;
    const onTick = (left: number) => {
      this.used = this.allowed - left;
      this.show();
    };
    this.clock = new LevelClock(this.level, this.allowed - this.used, { onTick });
    this.clock.start();
  }

  lose(seconds: number): void {
    this.used += seconds;
    if (this.clock) this.clock.left -= seconds;
    this.show();
  }

  /** Without any seconds left the level is lost. */
  private show(): void {
    if (!this.level.useCountDown || this.level.isEnd) return;
    const left = Math.max(this.allowed - this.used, 0);
    showSecondsLeft(this.label, left);
    if (left > 0) return;
    this.level.speech.say('时间到了');
    this.level.ending.lose();
  }
}
