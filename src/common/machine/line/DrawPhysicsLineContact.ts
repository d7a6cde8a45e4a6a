/** Tells a level what a body has met, and keeps bodies apart that should not meet. */
import type { Body, Contact } from '../../../engine/physics/World.ts';
import { Component } from '../../../engine/scene/Component.ts';

export class DrawPhysicsLineContact extends Component {
  onBeginContact: ((contact: Contact, own: Body, other: Body) => void) | undefined;

  report(contact: Contact): void {
    if (this.node.get(DrawPhysicsLineTagFilter)?.lets(contact.other.tag)) contact.disabled = true;
    else this.onBeginContact?.(contact, contact.own, contact.other);
  }
}

/** Bodies with one of these tags pass through. */
export class DrawPhysicsLineTagFilter extends Component {
  passes: readonly number[] = [];

  lets(tag: number): boolean {
    return this.passes.includes(tag);
  }
}
