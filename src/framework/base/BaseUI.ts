/** The base of every screen and popup: its nodes by name, the data it was opened with, and its buttons. */

import type { TouchHandler } from '../../engine/input/touch.ts';
import { Button } from '../../engine/parts/Button.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { Audio, Event, game } from '../services.ts';

export class BaseUI extends Component {
  /** Every node of the prefab by its name. Where a name repeats, the first one stands. */
  readonly dict: Record<string, Node> = {};
  /** What the screen or popup was opened with. */
  _data: unknown;

  /** Subclasses call this first. */
  override onLoad(): void {
    this.node.walk((node) => {
      this.dict[node.name] ??= node;
    });
  }

  /** Takes back everything that was registered for this component on the bus and on the string channel. */
  override onDisable(): void {
    Event.offTarget(this);
    game.channel.offTarget(this);
  }

  /** Shows or hides the node of that name. */
  protected show(name: string, isShown: boolean): void {
    const node = this.dict[name];
    if (node) node.active = isShown;
  }

  /** Writes a text into the node of that name, or into the first label below it. */
  protected write(name: string, text: string): void {
    const label = this.dict[name]?.getBelow(Label);
    if (label) label.text = text;
  }

  /**
   * Calls the handler at each tap on the node of that name; a prefab without such a node binds nothing.
   * What the prefab made a button sounds like one; any other node answers silently.
   */
  addBtnOn(name: string, handler: TouchHandler, target: unknown = this): void {
    const node = this.dict[name];
    if (!node) return;
    const made = node.get(Button);
    const button = made ?? node.add(Button, { press: 'none' });
    const before = button.onClick;
    button.onClick = (event) => {
      if (before) before(event);
      else if (made) Audio.playEffect('click');
      handler.call(target, event);
    };
  }
}
