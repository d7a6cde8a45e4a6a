/** The one clock that a player sees: counts a level's seconds down, and hurries in the last ten. */
import { Label } from '../../../engine/parts/Label.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { Audio } from '../../../framework/services.ts';
import { clockText } from '../../clockText.ts';

/** From here on it is red and beats. */
const HURRY = 10;
/** From here on each second is heard. */
const LAST = 5;
const CALM_COLOUR = 0x5b4a72;
const HURRY_COLOUR = 0xe0445a;

export class Countdown extends Component {
  /** Shown while the level has a countdown. */
  clock: Node | undefined;
  pill: Node | undefined;
  time: Node | undefined;
  /** Called when the last second is over. */
  onEnd: (() => void) | undefined;
  /** Nobody plays at the moment: no second passes. */
  isHeld: () => boolean = () => false;
  left = 0;
  /** The level is decided: nothing starts the clock again. */
  private isOver = false;

  /** Whether the level on the screen has a countdown that has not ended. */
  get isShown(): boolean {
    return this.clock?.active ?? false;
  }

  /** Begins a new countdown; 0 seconds take the clock away. */
  begin(seconds: number): void {
    this.isOver = false;
    this.left = seconds;
    this.show(seconds > 0);
    this.restoreTime();
  }

  /** Holds; what is left stays. */
  stopTimer(): void {
    this.unschedule(this.timerFun);
  }

  /** Goes on, where there is a countdown. */
  restoreTime(): void {
    this.stopTimer();
    if (this.isShown && !this.isOver) this.schedule(this.timerFun, 1);
  }

  /** Adds seconds, or takes them off. The next second ends a countdown that has none left. */
  change(seconds: number): void {
    this.left = Math.max(this.left + seconds, 0);
    this.write();
  }

  /** Stops for good: the level is decided. */
  finish(): void {
    this.isOver = true;
    this.stopTimer();
  }

  private readonly timerFun = (): void => {
    if (this.isHeld()) return;
    this.change(-1);
    if (this.left > 0) {
      if (this.left <= LAST) Audio.playEffect('last5');
      return;
    }
    this.show(false);
    this.stopTimer();
    this.onEnd?.();
  };

  private show(isShown: boolean): void {
    if (this.clock) this.clock.active = isShown;
    this.write();
  }

  private write(): void {
    const { time, pill, clock, left } = this;
    const label = time?.get(Label);
    if (label) label.text = `时间: ${clockText(left)}`;
    const hurries = left <= HURRY;
    if (pill) pill.tint = hurries ? HURRY_COLOUR : CALM_COLOUR;
    if (!clock || !hurries) return;
    clock.stopTweens();
    clock.scale = 1.08;
    clock.tween().to(0.4, { scale: 1 }, { ease: 'quadOut' }).start();
  }
}
