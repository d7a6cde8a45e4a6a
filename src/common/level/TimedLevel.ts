/** Levels with seconds of their own, for where no shell keeps the time: they run from the first move on. */
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { LevelClock, showSecondsLeft } from './LevelClock.ts';
import { SceneLevel } from './SceneLevel.ts';

export class TimedLevel extends SceneLevel {
  /** Seconds that the level allows, and those used. */
  allTime = 90;
  _curTime = 0;
  _lbTime: Label | undefined;
  private clock: LevelClock | undefined;

  /** The node that shows the seconds left. */
  protected showTimeOn(node: Node | undefined): void {
    this._lbTime = node?.get(Label);
    if (node) node.active = this.useCountDown;
    this.setTime();
  }

  /** Does nothing where the shell keeps the time. */
  beginTime(): void {
    if (!this.useCountDown || this.clock) return;
    const { allTime } = this;
    const onTick = (left: number) => {
      this._curTime = allTime - left;
      this.setTime();
    };
    this.clock = new LevelClock(this, allTime - this._curTime, { onTick });
    this.clock.start();
  }

  protected loseTime(seconds: number): void {
    this._curTime += seconds;
    if (this.clock) this.clock.left -= seconds;
    this.setTime();
  }

  /** Shows the seconds left; without any the level is lost. */
  setTime(): void {
    if (!this.useCountDown || this.isEnd) return;
    const left = Math.max(this.allTime - this._curTime, 0);
    showSecondsLeft(this._lbTime, left);
    if (left > 0) return;
    this.speech.say('时间到了');
    this.ending.lose();
  }
}
