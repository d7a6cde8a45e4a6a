/** The strip with the level's number and task. It gives way to spoken lines. */
import { LevelEvent } from '../../../common/contract.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { Tween } from '../../../engine/scene/Tween.ts';
import { game, LanguageManager } from '../../../framework/services.ts';

const FADE = 0.1;

export class TaskStrip extends Component {
  task: Node | undefined;
  number: Node | undefined;
  private words = '';
  private warning = '';
  private fading: Tween<Node> | undefined;

  override onEnable(): void {
    game.channel.on(LevelEvent.speech, this.giveWay, this);
  }

  override onDisable(): void {
    game.channel.offTarget(this);
  }

  /** The strip is there again, whoever was speaking. */
  reset(): void {
    this.warn('');
    this.giveWay(false);
  }

  setNumber(position: number): void {
    write(this.number, LanguageManager.formatStr('第%d关', position));
  }

  setTask(text: string): void {
    this.words = text;
    write(this.task, this.warning || text);
  }

  /** Stands in the task's place until it is taken back with an empty text. */
  warn(text: string): void {
    this.warning = text;
    write(this.task, text || this.words);
  }

  private giveWay(isSpoken: boolean): void {
    this.fading?.stop();
    this.fading = this.node
      .tween()
      .to(FADE, { opacity: isSpoken ? 0 : 255 })
      .start();
  }
}

function write(node: Node | undefined, text: string): void {
  const label = node?.get(Label);
  if (label) label.text = text;
}
