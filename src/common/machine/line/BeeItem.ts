/** Who flies at somebody: straight, around the end of the line, in company, heavily, or down a thread. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body } from '../../../engine/physics/World.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { game } from '../../../framework/services.ts';
import type { BeeGame } from './BeeGame.ts';
import { bodyOf } from './Solid.ts';

/** How firmly a flyer keeps to its speed. */
const GRIP = 7;
/** Slower than this it is held up. */
const SLOW = 45;

/** Flies straight at its goal; held up, it backs off and tries again from elsewhere. */
export class BeeItem extends Component {
  /** Pixels a second, and how hard it can push. */
  speed = 420;
  power = 1500;
  /** How much it counts when it arrives. */
  worth = 1;
  /** Seconds of pressing before it backs off. */
  patience = 0.8;
  /** Looks where it flies; not for what has words on it. */
  turns = true;
  mgr: BeeGame | undefined;
  target: Node | undefined;
  private held = 0;
  private away: { left: number; to: Point } | undefined;

  protected get goal(): Point | undefined {
    return this.mgr?.goalOf(this);
  }

  /** Flies off to a place for so many seconds. */
  backOff(seconds: number, to: Point): void {
    this.away = { left: seconds, to };
  }

  override update(dt: number): void {
    const body = bodyOf(this.node);
    const { goal } = this;
    if (!body || !goal) return;
    if (this.away) this.away.left -= dt;
    if (this.away && this.away.left <= 0) this.away = undefined;
    this.steer(body, this.away?.to ?? goal, dt);
  }

  protected steer(body: Body, to: Point, dt: number): void {
    const { node, speed, power } = this;
    const way = Math.max(distance(node.position, to), 1);
    const { x, y } = body.velocity;
    const need = { x: ((to.x - node.x) / way) * speed - x, y: ((to.y - node.y) / way) * speed - y };
    const much = Math.min(GRIP, power / Math.max(Math.hypot(need.x, need.y), 1));
    body.push({ x: need.x * much, y: need.y * much });
    if (this.turns && Math.abs(to.x - node.x) > 8) node.scaleX = Math.abs(node.scaleX) * (to.x < node.x ? 1 : -1);
    this.held = !this.away && Math.hypot(x, y) < SLOW ? this.held + dt : 0;
    if (this.held < this.patience) return;
    this.held = 0;
    const side = game.host.random() < 0.5 ? -1 : 1;
    this.backOff(0.6 + game.host.random() * 0.4, { x: to.x + side * 240, y: to.y + game.host.random() * 160 });
  }
}

/** Looks for the end of the line first, and comes round it. */
export class BeeItem2 extends BeeItem {
  private isRound = false;

  protected override get goal(): Point | undefined {
    const [first, second] = this.mgr?.lineEnds ?? [];
    const { position } = this.node;
    if (this.isRound || !first || !second) return super.goal;
    const [near, far] = distance(position, first) < distance(position, second) ? [first, second] : [second, first];
    const beyond = { x: near.x + (near.x < far.x ? -44 : 44), y: near.y - 24 };
    if (distance(position, beyond) < 40) this.isRound = true;
    return beyond;
  }
}

/** Pushes harder with every friend beside it. */
export class BeeItemGivePower extends BeeItem {
  private readonly alone = 1100;

  override update(dt: number): void {
    const friends = [...(this.mgr?.bees ?? [])].filter((one) => distance(one.position, this.node.position) < 70);
    this.power = this.alone * (1 + friends.length * 0.12);
    super.update(dt);
  }
}

/** A heavy one: takes a run-up, rams whatever is between her and her goal, and does it again. */
export class BeeKingItem extends BeeItem {
  /** Seconds of a run-up, and of a flight at the line. */
  runUp = 0.8;
  dash = 1.2;
  private time = 0;

  override update(dt: number): void {
    const body = bodyOf(this.node);
    const { goal } = this;
    if (!body || !goal) return;
    this.time = (this.time + dt) % (this.runUp + this.dash);
    const isRamming = this.time > this.runUp;
    const side = this.node.x < goal.x ? -1 : 1;
    this.speed = isRamming ? 520 : 200;
    this.steer(body, isRamming ? goal : { x: goal.x + side * 130, y: Math.min(goal.y + 430, 330) }, 0);
  }
}

/** Flies into whatever is there, every two seconds. */
export class BeetleItem extends BeeKingItem {
  override runUp = 1;
  override dash = 1;
}

/** Comes down a thread above somebody, slowly; nobody can push it away, but a line in its way stops it. */
export class SpiderItem extends BeeItem {
  override worth = 3;
  /** Pixels a second. */
  override speed = 60;

  override update(): void {
    const body = bodyOf(this.node);
    const { goal, mgr } = this;
    if (!body || !goal || !mgr) return;
    const { x, y } = this.node;
    const isStopped = mgr.isLineBelow({ x, y }, 56) || y <= goal.y;
    body.velocity = { x: 0, y: isStopped ? 0 : -this.speed };
  }
}
