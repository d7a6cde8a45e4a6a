/** The strip with the level's number and task. It gives way to spoken lines, and to a speaker above the picture. */

import { LevelEvent } from '../../../common/contract.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { BLEED } from '../../../framework/base/look.ts';
import { game, LanguageManager } from '../../../framework/services.ts';

const FADE = 0.1;

/** Middle and width of strip and task: alone, and beside a speaker's head. */
export const WIDE = { strip: { x: 0, width: 726 }, task: { x: 62, width: 558 } } as const;
const NARROW = { strip: { x: -65, width: 596 }, task: { x: -3, width: 428 } } as const;

export class TaskStrip extends Component {
  strip: Node | undefined;
  task: Node | undefined;
  number: Node | undefined;

  override onEnable(): void {
    game.channel.on(LevelEvent.speech, this.giveWay, this);
  }

  override onDisable(): void {
    game.channel.offTarget(this);
  }

  /** The strip is there again, whoever was speaking. */
  reset(): void {
    this.giveWay(false);
  }

  setNumber(position: number): void {
    write(this.number, LanguageManager.formatStr('第%d关', position));
  }

  /** Shows the task; `beside` leaves room for a head at the right end. */
  setTask(text: string, beside: boolean): void {
    const { strip, task } = beside ? NARROW : WIDE;
    place(this.strip, strip.x, strip.width + 2 * BLEED);
    place(this.task, task.x, task.width);
    write(this.task, text);
  }

  private giveWay(isSpoken: boolean): void {
    this.node
      .tween()
      .to(FADE, { opacity: isSpoken ? 0 : 255 })
      .start();
  }
}

function write(node: Node | undefined, text: string): void {
  const label = node?.get(Label);
  if (label) label.text = text;
}

function place(node: Node | undefined, x: number, width: number): void {
  if (!node) return;
  node.x = x;
  node.width = width;
}
