/** Travellers in a long picture whose roads are missing: each gets one line to roll on, to where the red seal is. */
import type { Point } from '../../../engine/core/geometry.ts';
import type { Body } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { XY } from '../../../engine/scene/prefab.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';
import { LineLevel } from './LineLevel.ts';
import { bodyOf, joinAll } from './Solid.ts';

export interface ScrollOptions {
  /** Seconds for all scenes. */
  seconds: number;
  /** Ink in pixels, a way that works, and what is said when the traveller comes back. */
  scenes: readonly { ink: number; way: readonly XY[]; falls: string }[];
  /** Said when a sleeper was touched. */
  woken?: string;
}

/** What is met on the way. */
export const Meets = { nothing: 0, seal: 1, sleeper: 2 } as const;

/** From one scene to the next. */
export const SCREEN = 1000;
const SLIDE = 0.9;
const SPEED = 190;
const POWER = 1600;
/** From a traveller's middle to before his wheels. */
const FRONT = 60;
/** How far he steps back at most. */
const STEP_BACK = 130;
/** Somebody who stands for so long has come to a halt. */
const PATIENCE = 2;
const DEPTH = -560;
/** A line that ends so far above the ground still reaches it. */
const REACH = 90;

export class ScrollLevel extends LineLevel {
  options: ScrollOptions = { seconds: 90, scenes: [] };
  private home: Point = { x: 0, y: 0 };
  /** Where the traveller has room before the line. */
  private room = 0;
  private isRolling = false;
  private stood = 0;

  get rounds(): number {
    return this.options.scenes.length;
  }
  get way(): readonly XY[] {
    return this.options.scenes[this.round]?.way ?? [];
  }
  private get traveller(): Node | undefined {
    return this.dict[`traveller${this.round + 1}`];
  }
  private get body(): Body | undefined {
    return bodyOf(this.traveller);
  }

  override onLevelReady(): void {
    Object.assign(this.line, {
      kind: 'static',
      stops: false,
      spacing: 10,
      settle: (line: Point[]) => this.settle(line),
    });
    super.onLevelReady();
    if (this.dict.field) joinAll(this.dict.field, this.world);
    this.lineGame.count(this, this.options.seconds);
  }

  protected deal(): void {
    const { traveller, line } = this;
    if (!traveller) return;
    this.home = { x: traveller.x, y: traveller.y };
    const relay = traveller.get(DrawPhysicsLineContact);
    if (relay) relay.onBeginContact = (_, __, other) => this.meet(other);
    line.maxLength = (this.options.scenes[this.round]?.ink ?? 600) / 3;
    line.cleanAllLine();
    line.isOpen = true;
  }

  protected override onFirstDrawEndCallBack(): void {
    const { body } = this;
    if (!body) return;
    this.line.isOpen = false;
    const { traveller, home } = this;
    const back = Math.max(this.room, home.x - STEP_BACK);
    const go = () => {
      if (this.ending.isOver) return;
      this.stood = 0;
      this.isRolling = true;
      body.kind = 'dynamic';
      this.playSound('roll');
    };
    if (!traveller || back >= home.x) go();
    else traveller.tween().to(0.25, { x: back }, { ease: 'sineOut' }).call(go).start();
  }
  protected override onTimeEndCallBack(): void {
    this.isRolling = false;
    this.line.isOpen = false;
    this.gameBase.showWrong(this.traveller, 1, true);
  }

  override onLevelUpdate(dt: number): void {
    const { body, traveller } = this;
    if (!this.isRolling || !body || !traveller) return;
    const { x } = body.velocity;
    if (x < SPEED) body.push({ x: POWER, y: 0 });
    for (const wheel of traveller.children) if (wheel.key.startsWith('wheel')) wheel.angle -= (x * dt * 57) / 22;
    this.stood = Math.abs(x) < 12 ? this.stood + dt : 0;
    if (traveller.y < DEPTH || this.stood > PATIENCE) this.again();
  }

  private meet(other: Body): void {
    if (!this.isRolling) return;
    if (other.tag === Meets.seal) this.arrive(other.node);
    if (other.tag === Meets.sleeper) {
      other.node.tween().to(0.08, { angle: 4 }).to(0.08, { angle: -4 }).to(0.08, { angle: 0 }).start();
      this.playSound('sleeper');
      this.again(this.options.woken);
    }
  }

  private arrive(seal: Node): void {
    const { field } = this.dict;
    this.isRolling = false;
    this.lineGame.line?.onInk?.(1);
    this.playSound('seal');
    seal.tween().to(0.1, { scale: 1.35 }).to(0.2, { scale: 1 }).start();
    const { body } = this;
    if (body) body.kind = 'static';
    this.hideTips();
    if (this.round + 1 < this.rounds) {
      field
        ?.tween()
        .to(SLIDE, { x: -SCREEN * (this.round + 1) }, { ease: 'sineInOut' })
        .start();
    } else this.lineGame.stopTime();
    this.roundWon();
  }

  /** Back to the start; the line is wiped and another one may be drawn. */
  private again(words = this.options.scenes[this.round]?.falls ?? ''): void {
    const { body, traveller, home } = this;
    this.isRolling = false;
    if (!body || !traveller) return;
    this.playSound('wipe');
    this.say(words);
    body.kind = 'static';
    body.velocity = { x: 0, y: 0 };
    body.spin = 0;
    this.world.later(() => {
      traveller.setPosition(home.x, home.y);
      traveller.angle = 0;
    });
    this.line.cleanAllLine();
    this.line.isOpen = true;
  }

  /**
   * What was drawn behind the traveller goes. Ends that hang a little above the ground are led down to it, as a brush
   * does it by itself; he steps back to have room before the line.
   */
  private settle(drawn: Point[]): Point[] {
    // Scenes lie side by side on the page.
    const left = this.round * SCREEN;
    const home = { x: this.home.x + left, y: this.home.y };
    const isBack = (drawn[0]?.x ?? 0) > (drawn.at(-1)?.x ?? 0);
    const line = isBack ? drawn.toReversed() : drawn;
    const free = line.findIndex(({ x, y }) => x > home.x + 30 || Math.abs(y - home.y) > 2 * FRONT);
    const rest = line.slice(Math.max(free, 0));
    const [first] = rest;
    const last = rest.at(-1);
    if (!first || !last) return drawn;
    const before = this.foot(first, -1, home.x + FRONT - STEP_BACK);
    this.room = Math.min(home.x, (before[0] ?? first).x - FRONT) - left;
    return [...before, ...rest, ...this.foot(last, 1, Number.POSITIVE_INFINITY)];
  }

  private foot(end: Point, side: number, limit: number): Point[] {
    for (let down = 0; down <= REACH; down += 4) {
      if (!this.world.at({ x: end.x + side * 6, y: end.y - down }, (one) => one !== this.body)) continue;
      const x = end.x + side * (10 + down * 1.3);
      return [{ x: side < 0 && end.x > limit ? Math.max(x, limit) : x, y: end.y - down - 3 }];
    }
    return [];
  }
}
