/** A level's own seconds. They hold while the game is paused, and end with the level. */
import type { Label } from '../../engine/parts/Label.ts';
import { game } from '../../framework/services.ts';
import { LevelEvent } from '../contract.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';

/** Seconds left from which a clock is red and beats. */
const HURRY = 3;

export interface ClockOptions {
  /** Called with the whole seconds left, at the start and once a second. */
  onTick?: (left: number) => void;
  onEnd?: () => void;
  /** No second passes while this is so. */
  stands?: () => boolean;
}

export class LevelClock {
  private held = 0;
  private readonly tick = () => this.pass();
  private readonly hold = () => {
    this.held++;
  };
  private readonly release = () => {
    this.held = Math.max(this.held - 1, 0);
  };

  constructor(
    private readonly level: BrainLevelBase,
    public left: number,
    private readonly options: ClockOptions = {},
  ) {}

  start(): void {
    const { channel } = game;
    channel.on(LevelEvent.pause, this.hold, this);
    channel.on(LevelEvent.resume, this.release, this);
    this.options.onTick?.(this.left);
    this.level.schedule(this.tick, 1);
    this.level.onGone(() => channel.offTarget(this));
  }

  stop(): void {
    this.level.unschedule(this.tick);
    game.channel.offTarget(this);
  }

  private pass(): void {
    if (this.held || this.level.ending.expected || this.options.stands?.()) return;
    this.left = Math.max(this.left - 1, 0);
    this.options.onTick?.(this.left);
    if (this.left > 0) return;
    this.stop();
    this.options.onEnd?.();
  }
}

/** Writes the seconds left; each of the last ones in red, with a beat. */
export function showSecondsLeft(label: Label | undefined, left: number): void {
  if (!label) return;
  label.text = `时间：${left}`;
  if (left > HURRY) return;
  const { node } = label;
  label.colour = '#E0445A';
  node.stopTweens();
  node.scale = 1;
  node.tween().to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).start();
}
