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
  /** What has to be touched first, since somebody lies before the goal and would rather have that. */
  bait?: Bait;
}

export interface Bait {
  node: string;
  way: readonly XY[];
  /** The thing in the way, the one that is there instead from now on, and where the bait ends up. */
  lures: readonly [from: string, to: string];
  at: XY;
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
  private isLured = false;

  get rounds(): number {
    return this.options.rounds.length;
  }
  get now(): ArmRound | undefined {
    return this.options.rounds[this.round];
  }
  /** Where the hand has to go now. */
  get way(): readonly XY[] {
    const { bait, way = [] } = this.now ?? {};
    return bait && !this.isLured ? bait.way : way;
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
    this.isLured = false;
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
    if (now?.bait) this.lure(now.bait, hand);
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

  /** The hand has found the bait: whoever lay in the way runs after it. */
  private lure({ node, lures: [from, to], at: [x, y] }: Bait, hand: Point): void {
    const bait = this.dict[node];
    const [lazy, hunter] = [this.dict[from], this.dict[to]];
    if (this.isLured || !bait || !lazy || !hunter || distance(bait.position, hand) > NEAR) return;
    this.isLured = true;
    this.playSound('pounce');
    this.say('lured');
    lazy.active = false;
    hunter.active = true;
    const place = hunter.position;
    hunter.setPosition(lazy.x, lazy.y);
    hunter.tween().to(0.3, place, { ease: 'quadIn' }).start();
    bait.tween().to(0.3, { x, y }, { ease: 'quadOut' }).start();
  }

  /** A thing with a line of its own only says it; all others are heard next door. */
  private noise(thing: Node): void {
    if (this.texts?.lines?.[thing.key]) {
      this.playEffect('goback');
      this.say(thing.key);
      return;
    }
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
    dotWay(this.dict.tipNode, this.way, '#FFFFFF', 3);
    return super.func_getTips();
  }
}
