/** War of words: somebody asks, the player picks a reply, both react, the score moves, and so on to the last question. */
import { beatOf } from '../../engine/audio/singing.ts';
import { Button } from '../../engine/parts/Button.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { figureOf } from '../telling/Actor.ts';
import { hop, type Step } from '../telling/Cue.ts';
import { letNotesRise } from '../telling/notes.ts';

/** Something said: the name of its sound, its words, and the seconds it stands between its fadings. */
export interface Spoken {
  voice: string;
  text: string;
  hold: number;
}

export interface Reply {
  /** Tells the replies of one question apart. */
  key: string;
  /** On the button. */
  label: string;
  says: Spoken;
  right: boolean;
  /** The button that it always has, from 0; the next one when left out. */
  button?: number;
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

/** Seconds in which nobody can have chosen a reply. */
const UNREAD = 0.25;

export abstract class TurnLevel extends SceneLevel {
  /** The question in play, from 1. */
  curStep = 0;
  protected abstract readonly asker: Speakers;
  protected abstract readonly answerer: Speakers;
  /** Layer of the answer buttons. */
  protected abstract readonly choices: string;
  protected override readonly wordsBelow = 170;
  /** Seconds before the first question. */
  protected readonly opening: number = 0;
  private offered: readonly Reply[] = [];
  private offeredAt = 0;
  /** Whose question stands. */
  private asking: Speakers | undefined;
  /** How often each of them has spoken. */
  private readonly turnsTaken = new Map<Skeleton, number>();

  protected abstract turns(): readonly Turn[];
  /** Shows what an answer does to both, then goes on with `next`. */
  protected abstract react(right: boolean): void;
  /** After the last answer: wins or loses. */
  protected abstract checkWin(): void;

  get totalNum(): number {
    return this.turns().length;
  }

  override onLevelLoad(): void {
    super.onLevelLoad();
    for (const name of [this.asker.bubble, this.answerer.bubble, this.choices]) this.hide(name);
    for (const button of this.buttons) this.bind(button);
  }

  override onLevelReady(): void {
    this.begin();
    this.updateTalk(this.opening);
  }

  /** Asks the next question. */
  updateTalk(delay = 0): void {
    const turn = this.turns()[this.curStep];
    if (this.phase.isOver || !turn) return;
    this.curStep++;
    this.node.after(delay, () => this.ask(turn));
  }

  /** Says a question and offers its replies; one that is no round of the level counts for nothing. */
  protected ask({ asks, replies }: Turn): void {
    const asking = this.speakersOf(asks.voice, this.asker);
    this.asking = asking;
    // A question can be read until it is answered.
    this.showTalk(asking, asks, () => this.afterAsking(() => this.updateChooseView(replies)), true);
  }

  /** Whoever else has something to say to a question does so before one can reply. */
  protected afterAsking(next: () => void): void {
    next();
  }

  /** Whatever is said between two choices can be tapped through. */
  protected override get waits(): boolean {
    return !this.offered.length && !this.ending.isOver ? true : super.waits;
  }

  protected next(delay = 0): void {
    if (this.curStep < this.totalNum) this.updateTalk(delay);
    else this.checkWin();
  }

  private updateChooseView(replies: readonly Reply[]): void {
    const layer = this.dict[this.choices];
    if (!layer || this.phase.isOver) return;
    this.buttons.forEach((button, i) => {
      const reply = replies.find((one, at) => (one.button ?? at) === i);
      const label = button.getBelow(Label);
      if (label) label.text = reply?.label ?? '';
      button.data.replyKey = reply?.key;
      for (const picture of button.child('pictures')?.children ?? []) picture.active = picture.key === reply?.key;
      button.active = reply !== undefined;
      button.scale = 0.6;
      button
        .tween()
        // From above, so that the order gives nothing away.
        .delay(0.05 * this.buttons.filter(({ y }) => y > button.y).length)
        .to(0.25, { scale: 1 }, { ease: 'backOut' })
        .start();
    });
    layer.active = true;
    // The replies push the picture up.
    this.view.shut();
    this.offered = replies;
    this.offeredAt = this.node.stage?.time ?? 0;
  }

  /** Lets a button answer. */
  protected bind(button: Node): void {
    (button.get(Button) ?? button.add(Button)).onClick = () => {
      const reply = this.take(button);
      if (reply) this.answer(reply);
    };
  }

  /** The reply on a button; one counts for each question. */
  protected take(button: Node): Reply | undefined {
    // Whoever was tapping through what was said has not read them yet.
    if ((this.node.stage?.time ?? 0) - this.offeredAt < UNREAD) return undefined;
    this.playClickSound();
    const reply = this.offered.find(({ key }) => key === button.data.replyKey);
    if (!reply || this.phase.isOver) return undefined;
    this.offered = [];
    return reply;
  }

  /** There is something to choose. */
  protected get isOffered(): boolean {
    return this.offered.length > 0;
  }

  /** Something else than a reply answers the question. */
  protected answerWith(says: Spoken): void {
    if (!this.offered.length || this.phase.isOver) return;
    this.offered = [];
    this.answer({ key: '', label: '', says, right: true });
  }

  /** The question stands after this reply: it is asked again. */
  protected insists(_reply: Reply): boolean {
    return false;
  }

  protected answer(reply: Reply): void {
    const { says, right } = reply;
    this.hide(this.choices);
    this.view.open();
    if (this.asking) this.speech.clear(this.find(this.asking.bubble));
    if (!this.insists(reply)) this.tipHelper?.delete(this.curStep);
    this.showTalk(this.speakersOf(says.voice, this.answerer), says, () => this.react(right));
  }

  /** Who speaks a line. */
  protected speakersOf(_line: string, usual: Speakers): Speakers {
    return usual;
  }

  /** Bubble of the last words. */
  protected get closing(): string | undefined {
    return this.asker.bubble;
  }

  private showTalk(
    { figure, bubble, talks, rests }: Speakers,
    { voice, text, hold }: Spoken,
    done: () => void,
    stays = false,
  ): void {
    const body = figureOf(this.find(figure));
    if (body) this.turnOut(body);
    const moves = body?.figure?.moves ?? {};
    if (talks && talks in moves) body?.play(talks, true);
    const song = this.texts?.songs?.[voice];
    if (song && body) letNotesRise(body.node, beatOf(song.bpm), hold);
    const release = this.phase.hold();
    this.speech.say(text, {
      bubble: this.find(bubble),
      voice,
      hold,
      stays,
      done: () => {
        release();
        if (rests && rests in moves) body?.play(rests, true);
        done();
      },
    });
  }

  /** Whoever has several whole looks takes the next one whenever it is their turn to speak. */
  protected turnOut(body: Skeleton): void {
    const turn = this.turnsTaken.get(body) ?? 0;
    this.turnsTaken.set(body, turn + 1);
    const look = turn % (body.figure?.looks?.whole ?? 1);
    if (look === body.lookOf('whole')) return;
    body.wear('whole', look);
    hop(body.node, 1.04);
  }

  /** The asker has the last word. */
  suc(closing: readonly Step[] = []): void {
    this.conclude('won', { closing, bubble: this.closing });
  }
  fail(before = 0): void {
    this.conclude('lost', { before, wordsAfter: 0, bubble: this.closing });
  }

  protected get buttons(): readonly Node[] {
    return this.dict[this.choices]?.children ?? [];
  }

  private hide(name: string): void {
    const node = this.find(name);
    if (node) node.active = false;
  }
}
