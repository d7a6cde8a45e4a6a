/** What is thrown at somebody: apples in a high curve, parcels out of a toy plane, and a melon that rolls. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { BeeGame } from './BeeGame.ts';
import { BeeItem } from './BeeItem.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';
import { Prop } from './props.ts';
import { bodyOf } from './Solid.ts';

const GRAVITY = 640;
/** Seconds that a thing is in the air. */
const FLIGHT = 1.2;

/** Throws one thing after the other, so that it comes down on the first figure. */
export class BeeCannonItem extends Prop {
  /** What it throws. */
  item = 'apple';
  interval = 1;
  private time = 0.7;

  override update(dt: number): void {
    const { mgr, node } = this;
    if (!mgr?.lineGame.isCounting) return;
    this.time += dt;
    if (this.time < this.interval) return;
    this.time = 0;
    const ball = mgr.release(this.item, node.key);
    const to = mgr.aim(FLIGHT);
    const body = bodyOf(ball);
    if (!ball || !to || !body) return;
    body.velocity = { x: (to.x - ball.x) / FLIGHT, y: (to.y - ball.y) / FLIGHT + (GRAVITY * FLIGHT) / 2 };
    mgr.playSound('shot');
    node.tween().to(0.06, { scaleY: 0.86 }).to(0.14, { scaleY: 1 }).start();
  }
}

/** A thing in the air: it only falls, and lies around for a moment. */
export class BeeCannonBallItem extends BeeItem {
  /** What it bursts into, and how many of them. */
  bullet = '';
  bullets = 4;
  lasts = 3.4;

  /** Armed: at its first touch it bursts, if there is anything in it. */
  init(target: Node | undefined, mgr: BeeGame): void {
    this.target = target;
    this.mgr = mgr;
    const relay = this.node.get(DrawPhysicsLineContact);
    if (relay && this.bullet) relay.onBeginContact = () => mgr.afterStep(() => this.burst());
  }

  private burst(): void {
    const { mgr, node } = this;
    if (!mgr?.bees.has(node)) return;
    const { x, y } = node;
    mgr.drop(node);
    mgr.playSound('burst');
    for (let i = 0; i < this.bullets; i++) {
      const petal = mgr.release(this.bullet, 'field');
      petal?.setPosition(x + (i - (this.bullets - 1) / 2) * 26, y + 24 + (i % 2) * 14);
      const angle = ((i + 0.5) / this.bullets) * Math.PI;
      const body = bodyOf(petal);
      if (body) body.velocity = { x: Math.cos(angle) * 170, y: Math.sin(angle) * 190 };
    }
  }

  override update(dt: number): void {
    this.lasts -= dt;
    if (this.lasts < 0) this.mgr?.drop(this.node);
  }
}

/** A petal: light, slow, and small enough for every gap. */
export class BeeCannonBallBullet extends BeeItem {
  override speed = 120;
  override power = 500;
  lasts = 3;

  override update(dt: number): void {
    this.lasts -= dt;
    if (this.lasts < 0) this.mgr?.drop(this.node);
    else super.update(dt);
  }
}

/** Rolls against the line, slowly and without a stop. */
export class BeePopeyeItem extends BeeItem {
  override worth = 3;
  override speed = 170;
  override power = 1200;

  override update(): void {
    const body = bodyOf(this.node);
    const { goal } = this;
    if (!body || !goal) return;
    const way = goal.x < this.node.x ? -1 : 1;
    if (body.velocity.x * way < this.speed) body.push({ x: way * this.power, y: 0 });
  }
}

type Flight = 'normal' | 'start' | 'shoot' | 'cruise' | 'search' | 'edge';

/** A toy plane: it flies to its place, fires, goes on from point to point, and dives at last. */
export class BeeDongFeng17Item extends BeeItem {
  state: Flight = 'start';
  override speed = 300;
  startPos: Point = { x: 0, y: 0 };
  /** Points that it fires from. */
  cruiseList: readonly Point[] = [];
  /** A way around, before it dives. */
  flyArr: readonly Point[] = [];
  cruiseInterval = 2;
  private cruiseIndex = 0;
  private routeIndex = 0;
  private lastShootTime = 0;
  private isShoot = false;

  override update(dt: number): void {
    const body = bodyOf(this.node);
    const { state, mgr } = this;
    if (!body || !mgr || state === 'normal') return;
    if (state === 'shoot') {
      body.velocity = { x: 0, y: 0 };
      if (!this.isShoot) this.shoot(mgr);
      return;
    }
    const to = this.next;
    if (!to) return;
    const way = Math.max(distance(this.node.position, to), 1);
    body.velocity = { x: ((to.x - this.node.x) / way) * this.speed, y: ((to.y - this.node.y) / way) * this.speed };
    this.lastShootTime += dt;
    this.face(to);
    if (state === 'edge' && way < 120) this.turn();
    if (state !== 'start' && state !== 'cruise') return;
    if (way > (state === 'start' ? 5 : 10) && this.lastShootTime < this.cruiseInterval) return;
    if (state === 'cruise') this.cruiseIndex++;
    this.lastShootTime = 0;
    this.state = 'shoot';
  }

  private get next(): Point | undefined {
    if (this.state === 'start') return this.startPos;
    if (this.state === 'cruise') return this.cruiseList[this.cruiseIndex];
    return this.state === 'edge' ? this.flyArr[this.routeIndex] : this.goal;
  }

  private turn(): void {
    this.routeIndex++;
    if (this.routeIndex >= this.flyArr.length) this.state = 'search';
  }

  private shoot(mgr: BeeGame): void {
    const { node } = this;
    this.isShoot = true;
    node.after(0.25, () => {
      const ball = mgr.release('parcel', 'field');
      ball?.setPosition(node.x, node.y - 40);
      ball?.get(BeeCannonBallItem)?.init(this.target, mgr);
      mgr.playSound('shot');
    });
    node.after(1, () => {
      this.isShoot = false;
      const isDone = this.cruiseIndex >= this.cruiseList.length;
      this.state = isDone ? (this.flyArr.length ? 'edge' : 'search') : 'cruise';
    });
  }

  /** Its nose toward where it flies; never upside down. */
  private face(to: Point): void {
    const { node } = this;
    node.scaleX = to.x < node.x ? -1 : 1;
    const steep = (Math.atan2(to.y - node.y, Math.abs(to.x - node.x)) * 180) / Math.PI;
    if (this.state === 'search') node.angle = steep * node.scaleX;
  }
}
