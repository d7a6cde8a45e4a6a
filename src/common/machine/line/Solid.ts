/** What a node of a scene weighs: it joins the physics when its scene begins. */
import type { Body, BodyOptions, World } from '../../../engine/physics/World.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { has, type NodeOptions, node, type Prefab } from '../../../engine/scene/prefab.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';

export class Solid extends Component {
  options: BodyOptions = {};
  body: Body | undefined;

  join(world: World): Body {
    this.body ??= world.add(this.node, this.options);
    const relay = this.node.get(DrawPhysicsLineContact);
    if (relay) this.body.onBeginContact = (contact) => relay.report(contact);
    return this.body;
  }

  /** Leaves the physics; the node stays. */
  leave(): void {
    this.body?.remove();
    this.body = undefined;
  }
}

export const bodyOf = (thing: Node | undefined): Body | undefined => thing?.get(Solid)?.body;

/** Everything in a scene that has weight takes part from now on. */
export function joinAll(scene: Node, world: World): void {
  scene.walk((one) => {
    if (one.activeInTree) one.get(Solid)?.join(world);
  });
}

/** A thing that stands still; its picture, if any, follows. */
export const ground = (name: string, options: NodeOptions, body: BodyOptions = {}, ...more: Prefab[]): Prefab =>
  node(name, options, [has(Solid, { options: { kind: 'static', friction: 0.8, ...body } })], ...more);

/** A thing that can be pushed and falls. */
export const loose = (name: string, options: NodeOptions, body: BodyOptions = {}, ...more: Prefab[]): Prefab =>
  node(name, options, [has(Solid, { options: { friction: 0.6, ...body } }), has(DrawPhysicsLineContact)], ...more);
