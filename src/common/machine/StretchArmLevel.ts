/** Somebody does not want to get up: an arm is led through the room to one thing after the other, past all that makes a noise. */
import { distance, type Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { dotWay } from './hints.ts';
import { MatchstickMenRopeMgr } from './MatchstickMenRopeMgr.ts';
import { RoundsLevel } from './RoundsLevel.ts';

export interface ArmRound {
  /** Node with the arm of this round. */
  arm: string;
  /** What the hand has to reach, and a way that leads there. */
  goal: string;
  way: readonly XY[];
  /** Furniture and noisy things that stand there. */
  things: readonly string[];
  /** Nodes that change places when the goal is reached. */
  changes?: readonly [from: string, to: string];
  /** Only a circle round the hand can be seen. */
  isDark?: boolean;
}

export interface StretchArmOptions {
  rounds: readonly ArmRound[];
  /** What is said at each noise; after the last one the level is lost. */
  noises: readonly string[];
}

/** How near the hand has to come. */
const NEAR = 46;

export class StretchArmLevel extends RoundsLevel {
  options: StretchArmOptions = { rounds: [], noises: [] };
  private heard = 0;

  get rounds(): number {
    return this.options.rounds.length;
  }
  get now(): ArmRound | undefined {
    return this.options.rounds[this.round];
  }
  private get arm(): MatchstickMenRopeMgr | undefined {
    return this.now && this.armOf(this.now.arm);
  }
  private armOf(name: string): MatchstickMenRopeMgr | undefined {
    return this.dict[name]?.components.find((one) => one instanceof MatchstickMenRopeMgr);
  }

  protected deal(): void {
    const { now, arm } = this;
    if (!now || !arm) return;
    for (const layer of [this.dict.blockLayer, this.dict.badLayer])
      for (const thing of layer?.children ?? []) thing.active = now.things.includes(thing.key);
    for (const { arm: name } of this.options.rounds) this.armOf(name)?.rest();
    const body = arm.role?.child('movePraent');
    body?.stopTweens();
    body?.setPosition(0, 0);
    arm.onReach = (hand) => this.reach(hand);
    arm.onNoise = (thing) => this.noise(thing);
    arm.reset();
    this.light(now.isDark ?? false);
  }

  private light(isDark: boolean): void {
    const { dark } = this.dict;
    if (!dark) return;
    dark.active = isDark;
    const hand = this.arm?.finger;
    if (isDark && hand) dark.setPosition(hand.x, hand.y);
  }

  private reach(hand: Point): void {
    const { now, arm } = this;
    const goal = now && this.dict[now.goal];
    if (now?.isDark) this.light(true);
    if (!goal || !arm || distance(goal.position, hand) > NEAR) return;
    this.playSound('reached');
    const release = this.phase.hold();
    const [from, to] = now.changes ?? [];
    if (from && this.dict[from]) this.dict[from].active = false;
    if (to && this.dict[to]) this.dict[to].active = true;
    this.playSound('pull');
    arm.setBodyMove(() => {
      release();
      this.roundWon();
    });
  }

  private noise(thing: Node): void {
    const line = this.options.noises[this.heard++];
    const shake = thing.tween().to(0.05, { angle: 10 }).to(0.05, { angle: -10 });
    thing.tween().repeat(shake, 4).to(0.05, { angle: 0 }).start();
    this.playSound('noise');
    if (this.heard < this.options.noises.length) {
      if (line) this.say(line);
      return;
    }
    const arm = this.arm;
    if (arm) arm.isStopTouch = true;
    if (this.dict.mum) this.dict.mum.active = true;
    this.gameBase.showWrong(thing, 0.5, true, line);
  }

  /** Shows a way as dots for three seconds. */
  override func_getTips(): string | undefined {
    dotWay(this.dict.tipNode, this.now?.way, '#FFFFFF', 3);
    return super.func_getTips();
  }
}
