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

/** Water carries what floats on it. */
export class BeeThornDogWater extends Component {
  /** What floats, and half its width. */
  raft: Node | undefined;
  reach = 70;

  override update(): void {
    const { raft, node } = this;
    const body = bodyOf(raft);
    const home = node.parent;
    if (!raft || !body || !home) return;
    for (const side of [-1, 1]) {
      const end = home.toLocal(raft.toWorld(side * this.reach, 0));
      const deep = node.y - end.y;
      if (deep > -10) body.pushAt({ x: 0, y: Math.min((deep + 10) * 42, 1500) - body.velocity.y * 2.5 }, end);
    }
    body.spin *= 0.96;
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

/** Swims up once and pushes what floats. */
export class CrocodileItem extends Prop {
  raft: Node | undefined;

  override init(mgr: BeeGame): void {
    super.init(mgr);
    const { x } = this.node;
    const push = () => bodyOf(this.raft)?.hit({ x: x > 0 ? -26 : 26, y: 0 });
    this.node.after(5, () =>
      this.node
        .tween()
        .by(0.5, { x: x > 0 ? -26 : 26 })
        .call(push)
        .by(0.7, { x: x > 0 ? 26 : -26 })
        .start(),
    );
  }
}

/** Breaks at the second hard blow. */
export class BrokenStoneItem extends Prop {
  private blows = 0;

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
