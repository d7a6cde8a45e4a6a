/** What happens around a drawn line: the time that runs, and who is told when the line is there. */
import type { Label } from '../../../engine/parts/Label.ts';
import { Component } from '../../../engine/scene/Component.ts';
import { LevelClock } from '../../level/LevelClock.ts';
import type { SceneLevel } from '../../level/SceneLevel.ts';
import { DrawPhysicsLineBody } from './DrawPhysicsLineBody.ts';

export class DrawPhysicsLineGame2 extends Component {
  /** Shows the seconds left. */
  lblTime: Label | undefined;
  protected clock: LevelClock | undefined;

  get line(): DrawPhysicsLineBody | undefined {
    return this.node.get(DrawPhysicsLineBody);
  }

  /** Time runs from now on, in place of any that ran before. */
  count(level: SceneLevel, seconds: number): void {
    this.stopTime();
    this.clock = new LevelClock(level, seconds, {
      onTick: (left) => {
        if (this.lblTime) this.lblTime.text = String(left);
      },
      onEnd: () => {
        this.clock = undefined;
        this.timeEnded();
      },
    });
    this.clock.start();
  }
  stopTime(): void {
    this.clock?.stop();
    this.clock = undefined;
  }
  get isCounting(): boolean {
    return this.clock !== undefined;
  }

  protected timeEnded(): void {}
}

/** The same with two slots that a level fills. */
export class DrawPhysicsLineCowGame extends DrawPhysicsLineGame2 {
  onFirstDrawEndCallBack: (() => void) | undefined;
  onTimeEndCallBack: (() => void) | undefined;

  protected override timeEnded(): void {
    this.onTimeEndCallBack?.();
  }
}
