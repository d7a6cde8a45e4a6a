/** Things that stand around and have their own mind: water, a balloon, bottles, bubbles, pots. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body } from '../../../engine/physics/World.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { BeeGame } from './BeeGame.ts';
import { BeeItem } from './BeeItem.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';
import { bodyOf, Solid } from './Solid.ts';

/** Something that answers when it is touched. */
export abstract class Prop extends Component {
  mgr: BeeGame | undefined;

  /** The round begins. */
  init(mgr: BeeGame): void {
    this.mgr = mgr;
    const relay = this.node.get(DrawPhysicsLineContact);
    if (relay) relay.onBeginContact = (_, __, other) => this.touched(other);
  }
  protected touched(_by: Body): void {}

  protected pop(): void {
    const { node } = this;
    node
      .tween()
      .to(0.12, { scale: 1.4, opacity: 0 })
      .call(() => {
        node.active = false;
      })
      .start();
  }
}

/** Water carries what floats on it, up and down, and as far as its edges. */
export class BeeThornDogWater extends Component {
  /** What floats, and half its width. */
  raft: Node | undefined;
  reach = 70;
  private time = 0;

  override update(dt: number): void {
    const { raft, node, reach } = this;
    const body = bodyOf(raft);
    if (!raft || !body) return;
    this.time += dt;
    const room = node.width / 2 - reach;
    const { x } = body.velocity;
    const isAtEdge = Math.abs(raft.x - node.x) > room && x * (raft.x - node.x) > 0;
    body.velocity = { x: isAtEdge ? 0 : x * 0.995, y: Math.cos(this.time * 2.4) * 7 };
  }
}

/** Rolls off as soon as the line is there, so many pixels a second and so far. */
export class RollItem extends Prop {
  speed = 30;
  way = 260;
  private from = 0;

  override init(mgr: BeeGame): void {
    super.init(mgr);
    this.from = this.node.x;
  }
  override update(): void {
    const body = bodyOf(this.node);
    if (body?.kind !== 'kinematic') return;
    const rolls = this.mgr?.lineGame.isCounting && Math.abs(this.node.x - this.from) < this.way;
    body.velocity = { x: rolls ? this.speed : 0, y: 0 };
  }
}

/** The first bee sets it off; all of them are blown away for two seconds. */
export class BoomItem extends Prop {
  protected override touched(by: Body): void {
    const { mgr, node } = this;
    if (!mgr || !by.node.get(BeeItem)) return;
    const { x, y } = mgr.here(node.toWorld());
    for (const bee of mgr.bees) {
      const way = Math.max(distance(bee.position, { x, y }), 1);
      const to: Point = { x: bee.x + ((bee.x - x) / way) * 500, y: bee.y + 400 };
      bee.get(BeeItem)?.backOff(2, to);
    }
    const foam = node.child('foam');
    if (foam) foam.active = true;
    mgr.playSound('boom');
    this.mgr = undefined;
  }
}

/** Takes the first bee that it meets up into the air. */
export class BubbleItem extends Prop {
  protected override touched(by: Body): void {
    const { mgr, node } = this;
    if (!mgr?.bees.has(by.node)) return;
    mgr.drop(by.node);
    mgr.playSound('bubble');
    const passenger = node.child('passenger');
    if (passenger) passenger.active = true;
    this.mgr = undefined;
    node
      .tween()
      .by(2, { y: 600 }, { ease: 'sineIn' })
      .call(() => {
        node.active = false;
      })
      .start();
  }
}

/** Swims up and pushes what floats to the other side. */
export class CrocodileItem extends Prop {
  raft: Node | undefined;

  /** Pixels a second that it gives it. */
  push = 64;
  private wait = 0;

  override init(mgr: BeeGame): void {
    super.init(mgr);
    this.wait = 0.8;
  }
  override update(dt: number): void {
    if (this.wait <= 0 || !this.mgr?.lineGame.isCounting) return;
    this.wait -= dt;
    const body = bodyOf(this.raft);
    if (this.wait > 0 || !body) return;
    const way = (this.raft?.x ?? 0) < this.node.x ? -1 : 1;
    body.velocity = { x: way * this.push, y: 0 };
    this.mgr.playSound('splash');
    this.node
      .tween()
      .by(0.3, { x: way * 30 })
      .by(0.6, { x: way * -14 })
      .start();
  }
}

/** Breaks at the second hard blow. */
export class BrokenStoneItem extends Prop {
  private blows = 0;

  override init(mgr: BeeGame): void {
    super.init(mgr);
    this.blows = 0;
  }

  blow(): void {
    const { node, mgr } = this;
    if (this.blows >= 2) return;
    this.blows++;
    mgr?.playSound('crack');
    const crack = node.child('crack');
    if (crack) crack.active = true;
    if (this.blows < 2) return;
    node.get(Solid)?.leave();
    this.pop();
  }
}
