/** War of words: somebody asks, the player picks a reply, both react, the score moves, and so on to the last question. */
import { Button } from '../engine/parts/Button.ts';
import { Label } from '../engine/parts/Label.ts';
import type { Node } from '../engine/scene/Node.ts';
import { game } from '../framework/services.ts';
import { figureOf } from './Actor.ts';
import { LevelUtil } from './LevelUtil.ts';
import { SceneLevel } from './SceneLevel.ts';

/** Something said: the name of its sound and its words. */
export interface Spoken {
  voice: string;
  text: string;
  /** Seconds it stands; by its length when left out. */
  hold?: number | undefined;
}

export interface Reply {
  /** On the button. */
  label: string;
  says: Spoken;
  right: boolean;
}

export interface Turn {
  asks: Spoken;
  replies: readonly Reply[];
}

export interface Speakers {
  /** Node of the figure, and of the bubble that speaks for it. */
  figure: string;
  bubble: string;
  /** Moves while speaking and while silent; a figure without the first goes on with what it does. */
  talks?: string;
  rests?: string;
}

export abstract class TurnLevel extends SceneLevel {
  /** Questions asked so far. */
  curStep = 0;
  protected abstract readonly asker: Speakers;
  protected abstract readonly answerer: Speakers;
  /** Layer of the answer buttons. */
  protected abstract readonly choices: string;
  /** Answers change places at every question. */
  protected readonly shuffles: boolean = false;
  private places: { x: number; y: number }[] = [];
  private offered: readonly Reply[] | undefined;

  protected abstract turns(): readonly Turn[];
  /** Shows what an answer does to both, then calls `next`. */
  protected abstract react(right: boolean, next: () => void): void;
  /** After the last answer. */
  protected abstract decide(): void;

  override onLevelLoad(): void {
    super.onLevelLoad();
    for (const { bubble } of [this.asker, this.answerer]) this.hide(bubble);
    this.hide(this.choices);
    this.places = this.buttons.map(({ x, y }) => ({ x, y }));
    this.buttons.forEach((node, i) => {
      const button = node.get(Button) ?? node.add(Button);
      button.onClick = () => this.choose(i);
    });
  }

  override onLevelReady(): void {
    if (this.texts?.tips.length) this.useWordTips();
    this.begin();
    this.node.after(0.6, () => this.ask());
  }

  protected ask(): void {
    const turn = this.turns()[this.curStep];
    if (this.phase.isOver) return;
    if (!turn) {
      this.decide();
      return;
    }
    this.curStep++;
    this.speak(this.asker, turn.asks, () => this.offer(turn.replies));
  }

  private offer(replies: readonly Reply[]): void {
    const layer = this.dict[this.choices];
    if (!layer || this.phase.isOver) return;
    if (this.shuffles) LevelUtil.fisherYatesShuffle(this.places, game.host.random);
    this.buttons.forEach((button, i) => {
      const label = button.getBelow(Label);
      if (label) label.text = replies[i]?.label ?? '';
      button.active = i < replies.length;
      const place = this.places[i];
      if (place) button.setPosition(place.x, place.y);
      button.scale = 0.6;
      button
        .tween()
        .delay(0.05 * i)
        .to(0.25, { scale: 1 }, { ease: 'backOut' })
        .start();
    });
    layer.active = true;
    this.offered = replies;
  }

  /** One answer counts for each question. */
  private choose(index: number): void {
    const reply = this.offered?.[index];
    if (!reply || this.phase.isOver) return;
    this.offered = undefined;
    this.playClickSound();
    this.hide(this.choices);
    this.tipHelper?.delete(this.curStep);
    this.speak(this.answerer, reply.says, () => this.react(reply.right, () => this.ask()));
  }

  private speak({ figure, bubble, talks, rests }: Speakers, { voice, text, hold }: Spoken, done: () => void): void {
    const body = figureOf(this.dict[figure]);
    const moves = body?.figure?.moves ?? {};
    if (talks && talks in moves) body?.play(talks, true);
    this.speech.say(text, {
      bubble: this.dict[bubble],
      voice,
      hold,
      done: () => {
        if (rests && rests in moves) body?.play(rests, true);
        done();
      },
    });
  }

  private get buttons(): readonly Node[] {
    return this.dict[this.choices]?.children ?? [];
  }

  private hide(name: string): void {
    const node = this.dict[name];
    if (node) node.active = false;
  }
}
