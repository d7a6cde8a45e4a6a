import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { Main_poly_piecewise } from '../../../common/machine/physics/Main_poly_piecewise.ts';
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** A finger that has moved less than that has touched, and not dug. */
const STILL = 14;
/** Whatever is lower than that has missed the bowl. */
const TABLE = -340;
/** Nothing jumps that high by itself. */
const LIFTED = 60;
/** Seconds for which a date bears a ball. */
const PATIENCE = 0.9;
/** How far from the middle they go who give way: one through the rice, one along the rack. */
const ASIDE = { date: 150, plug: 170 } as const;

/** What cannot be dug may be asked to move: a date rolls aside, a fried egg is turned over. */
export class Toppings extends Main_poly_piecewise {
  /** Seconds for which something has lain on the date. */
  private weighed = 0;
  private from: Point | undefined;
  private touched: 'egg' | 'plug' | 'date' | undefined;
  /** Where a finger may only mean the egg, it does not dig yet. */
  private free: (() => void) | undefined;

  override onLevelReady(): void {
    // Before the digging, which begins with the same touch.
    LevelUtil.touchEvent(this.dict.node_dirty, {
      sFunc: ({ location }) => {
        this.release();
        this.from = location;
        this.touched = (['egg', 'plug', 'date'] as const).find((name) => this.isOn(this.dict[name], location));
        if (this.touched === 'egg' && this.phase.isOpen) this.free = this.phase.hold();
      },
      mFunc: ({ location }) => {
        if (this.from && distance(this.from, location) >= STILL) this.release();
      },
      eFunc: ({ location }) => {
        const { from, touched } = this;
        this.release();
        this.from = undefined;
        if (!from || !touched || !this.phase.isOpen) return;
        const isStill = distance(from, location) < STILL;
        const [x, y] = [location.x - from.x, location.y - from.y];
        if (touched === 'egg') {
          if (isStill) this.turn();
        } else if (isStill || Math.abs(x) > Math.abs(y)) {
          const side = x < -STILL ? -1 : x > STILL ? 1 : undefined;
          this.giveWay(touched, 'rolled', side);
        }
      },
    });
    super.onLevelReady();
  }

  /** What has been eaten is no longer asked for. */
  override func_getTips(): string | undefined {
    const tip = super.func_getTips();
    const isEaten = this.now?.eats && !this.dict.sausage?.active;
    return (isEaten && this.tipHelper?.getData('date')?.tips) || tip;
  }

  private release(): void {
    this.free?.();
    this.free = undefined;
  }

  /** Who dug round the date sees why that is no use. */
  override onLevelUpdate(dt: number): void {
    const balls = this.dict.ballRoot?.children ?? [];
    const before = balls.map(({ y }) => y);
    super.onLevelUpdate(dt);
    // Whatever got stuck lies on top again.
    if (balls.some(({ y }, i) => y - (before[i] ?? y) > LIFTED && (before[i] ?? 0) > TABLE)) this.sayOnce('again');
    this.unbalance(balls, dt);
    if (this.round === 0 && this.dict.ballRoot?.children.some(({ y }) => y < TABLE)) this.sayOnce('beside');
  }

  /** A ball that has come to rest on the date is too much for her: she rolls out of its way. */
  private unbalance(balls: readonly Node[], dt: number): void {
    const { date } = this.dict;
    const isOnTop = ({ x, y }: Node) => date && Math.abs(x - date.x) < 24 && y > date.y && y < date.y + 70;
    this.weighed = date?.active && balls.some(isOnTop) ? this.weighed + dt : 0;
    if (this.weighed > PATIENCE) this.giveWay('date', 'weighed');
  }

  /** She rolls to the side, and from there to the other one. Whatever has been dug stays open. */
  private giveWay(who: keyof typeof ASIDE, line: string, side = (this.dict[who]?.x ?? 0) > 0 ? -1 : 1): void {
    const date = this.dict[who];
    const [picture] = date?.children ?? [];
    if (!date || !picture) return;
    this.weighed = 0;
    const from = date.toWorld();
    date.x = side * ASIDE[who];
    this.playEffect('boing');
    this.say(line);
    rollFrom(picture, date.toLocal(from), side);
  }

  private isOn(stone: Node | undefined, finger: Point): boolean {
    if (!stone?.active) return false;
    const { x, y } = stone.toLocal(finger);
    return Math.abs(x) < stone.width / 2 + 10 && Math.abs(y) < stone.height / 2 + 26;
  }

  private get isTurned(): boolean {
    return (this.dict.egg?.angle ?? 0) > 0;
  }
  /** Once it slopes the right way, it complains no more. */
  override sayOnce(line: string): void {
    if (line !== 'egg' || !this.isTurned) super.sayOnce(line);
  }

  /** It slopes to the other side; rice, meatballs and bowls stay as they are. */
  private turn(): void {
    const { egg } = this.dict;
    if (!egg) return;
    egg.angle = -egg.angle;
    const { isTurned } = this;
    this.playEffect('boing');
    this.say(isTurned ? 'turned' : 'egg');
    for (const side of egg.children) {
      side.active = (side.key === 'done') === isTurned;
      side.stopTweens();
      side.setPosition(0, 90);
      side.tween().to(0.35, { x: 0, y: 0 }, { ease: 'bounceOut' }).start();
    }
  }
}

/** A date's picture rolls from there to where the date is now. */
function rollFrom(picture: Node, { x, y }: Point, side: number): void {
  const { angle } = picture;
  picture.stopTweens();
  picture.setPosition(x, y);
  picture.angle = angle + side * 360;
  picture.tween().to(0.7, { x: 0, y: 0, angle }, { ease: 'quadOut' }).start();
}
