import { LevelUtil } from '../../../common/level/LevelUtil.ts';
import { type DigRound, Main_poly_piecewise } from '../../../common/machine/physics/Main_poly_piecewise.ts';
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** A finger that has moved less than that has touched, and not dug. */
const STILL = 14;
/** Who lies in the way, and as whom they lie elsewhere: all the rice falls back then. */
const MOVED: Readonly<Record<string, string>> = { egg: 'turned', plug: 'rolled' };
/** How far a date rolls along the rack. */
const ROLL = 170;
/** Whatever is lower than that has missed the bowl. */
const TABLE = -340;

/** What cannot be dug may be asked to move: a date rolls aside, a fried egg is turned over. */
export class Toppings extends Main_poly_piecewise {
  private readonly moved = new Set<string>();
  private from: Point | undefined;
  private touched: string | undefined;

  override get now(): DigRound | undefined {
    const round = super.now;
    return round && { ...round, stones: round.stones?.map((name) => this.nowOf(name)) ?? [] };
  }
  private nowOf(name: string): string {
    return (this.moved.has(name) && MOVED[name]) || name;
  }

  override onLevelReady(): void {
    super.onLevelReady();
    LevelUtil.touchEvent(this.dict.node_dirty, {
      sFunc: ({ location }) => {
        this.from = location;
        this.touched = Object.keys(MOVED).find((name) => this.isOn(this.dict[this.nowOf(name)], location));
      },
      eFunc: ({ location }) => {
        const { from, touched } = this;
        this.from = undefined;
        if (!from || !touched || !this.phase.isOpen) return;
        const isStill = distance(from, location) < STILL;
        const [x, y] = [location.x - from.x, location.y - from.y];
        if (touched === 'plug' && (isStill || Math.abs(x) > Math.abs(y))) this.roll(x < -STILL ? -1 : 1);
        else if (isStill) this.move(touched);
      },
    });
  }

  /** Who dug round the date sees why that is no use. */
  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    if (this.round === 0 && this.dict.ballRoot?.children.some(({ y }) => y < TABLE)) this.sayOnce('beside');
  }

  private isOn(stone: Node | undefined, finger: Point): boolean {
    if (!stone?.active) return false;
    const { x, y } = stone.toLocal(finger);
    return Math.abs(x) < stone.width / 2 + 10 && Math.abs(y) < stone.height / 2 + 26;
  }

  /** It rolls to the side to which it is pushed, and stays there. */
  private roll(side: -1 | 1): void {
    const { plug, rolled } = this.dict;
    if (!plug || !rolled || this.moved.has('plug')) return;
    rolled.x = plug.x + side * ROLL;
    const picture = this.move('plug');
    if (!picture) return;
    const { x, y } = rolled.toLocal(plug.toWorld());
    const { angle } = picture;
    picture.setPosition(x, y);
    picture.angle = angle + side * 360;
    picture.tween().to(0.7, { x: 0, y: 0, angle }, { ease: 'quadOut' }).start();
  }

  private move(name: string): Node | undefined {
    if (!this.moved.delete(name)) this.moved.add(name);
    this.deal();
    const now = this.nowOf(name);
    this.playEffect('boing');
    this.say(now);
    const picture = this.dict[now]?.children[0];
    picture?.stopTweens();
    if (name !== 'egg') return picture;
    picture?.setPosition(0, 90);
    picture?.tween().to(0.35, { x: 0, y: 0 }, { ease: 'bounceOut' }).start();
    return picture;
  }
}
