/** Two columns joined by lines: pick a question, drag to its answer. Right lines stay. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { GameState } from '../level/Phase.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';
import { hop, type Step } from '../telling/Cue.ts';
import { refusalsOf, refuse } from './refusals.ts';

export interface LineMatchOptions {
  /** Sound names of the questions, in order, and of the answers; the same ones when left out. */
  questions: readonly string[];
  answers?: readonly string[];
  /** The answer that belongs to a question; the one of the same name when left out. */
  partner?: (question: string) => string;
  /** Where the line begins on a question and ends on an answer, in the item's own space. */
  from?: XY;
  to?: XY;
  /** A question is heard when it is picked. */
  speaksWhenPicked?: boolean;
  /** A short tap on a question lets it be heard again. */
  replays?: boolean;
  /** So many questions are asked at a time; when their lines stand, the next ones come. All at once when left out. */
  rows?: number;
  /** What those who look on show while a question is held, by its number from the top. */
  picked?: (question: number) => readonly Step[];
  /** What a line does to those who look on; the questions count from 1 at the top, `count` lines stand by now. */
  found?: (question: number, count: number) => readonly Step[];
}

const FROM = [160, 0] as const;
const TO = [-80, 0] as const;
const LINE = { colour: '#FF9B2E', width: 12 };
const OUTLINE = { colour: '#FFFFFF', width: 6 };
/** A release nearer than this to the line's begin is a tap. */
const SHORT = 30;
/** Seconds in which the last line can be seen before the next questions come. */
const SEEN = 0.7;

export class LineMatchLevel extends SceneLevel {
  options!: LineMatchOptions;
  /** Right links so far. */
  curStep = 0;
  /** The line that follows the finger, and the lines that stay. */
  graphics: Node | undefined;
  graphicsFinal: Node | undefined;
  /** The question picked, the answer under the finger, and where the live line ends. */
  private _curTouchNode: Node | undefined;
  private _curChooseNode: Node | undefined;
  private _endPos: Point | undefined;
  /** The answer from which a line is drawn back to its question. */
  private origin: Node | undefined;
  /** The one finger followed. */
  private finger: number | undefined;

  override onLevelReady(): void {
    this.updateItemView();
    LevelUtil.touchEvent(this.dict.touchLayer, {
      sFunc: (event) => this.onTouchStart(event),
      mFunc: (event) => this.onTouchMove(event),
      eFunc: (event) => this.onTouchEnd(event),
    });
    this.begin();
  }

  /** Gives the questions their sounds, and deals the answers. */
  private updateItemView(): void {
    const { questions, answers = questions, rows = questions.length } = this.options;
    const dealt = questions.flatMap((_, from) => {
      if (from % rows) return [];
      const partners = questions.slice(from, from + rows).map((question) => this.partnerOf(question));
      const own = answers.filter((answer) => partners.includes(answer));
      return LevelUtil.fisherYatesShuffle(own, game.host.random);
    });
    this.items('question').forEach((item, i) => {
      item.data.audio = questions[i];
    });
    this.items('answer').forEach((item, i) => {
      const key = dealt[i] ?? '';
      item.data.audio = key;
      const text = this.texts?.buttons?.[key] ?? '';
      const label = item.child('text')?.get(Label);
      if (label) label.text = text;
      const good = item.child('good');
      if (good) good.active = text === '';
      for (const face of item.child('faces')?.children ?? []) face.active = face.key === key;
    });
    for (const item of [...this.items('question'), ...this.items('answer')]) this.setLook(item, false);
  }

  private onTouchStart({ id, location }: TouchEvent): void {
    if (!this.phase.isOpen) return;
    const question = this.itemAt('question', location);
    const answer = this.itemAt('answer', location);
    if (question) {
      if (this._curTouchNode) this.setLook(this._curTouchNode, false);
      this._curTouchNode = question;
      this.setLook(question, true);
      void this.playRemoteSound('audio/common/pick');
      if (this.options.speaksWhenPicked) this.hear(question);
      this.run(this.options.picked?.(this.numberOf(question)) ?? []);
    }
    if (answer) this.pointAt(answer);
    this.origin = question ? undefined : answer;
    if (!question && !answer) return;
    this.finger = id;
    this.phase.state = GameState.moving;
  }

  private onTouchMove(event: TouchEvent): void {
    if (this.phase.state !== GameState.moving || event.id !== this.finger) return;
    const layer = this.graphics;
    if (event.dx !== 0 && event.dy !== 0 && layer) this._endPos = layer.toLocal(event.location);
    this.updateGraphics();
    this.pointAt(this.items('answer').find((item) => item.active && boxContains(item.worldBox(), event.location)));
  }

  /** The answer under the finger stands out. */
  private pointAt(answer: Node | undefined): void {
    if (answer === this._curChooseNode) return;
    this._curChooseNode?.tween().to(0.08, { scale: 1 }).start();
    answer?.tween().to(0.08, { scale: 1.1 }).start();
    this._curChooseNode = answer;
  }

  private onTouchEnd({ id, location }: TouchEvent): void {
    if (this.phase.state !== GameState.moving || id !== this.finger) return;
    this.graphics?.get(Graphics)?.clear();
    const { _endPos: end, origin } = this;
    const asked = origin && this.itemAt('question', location);
    if (asked) {
      this.pointAt(origin);
      if (this._curTouchNode) this.setLook(this._curTouchNode, false);
      this._curTouchNode = asked;
      this.setLook(asked, true);
    }
    const { _curChooseNode: over, _curTouchNode: picked } = this;
    this._endPos = undefined;
    this.phase.state = GameState.waitTouch;
    if (over) {
      this.pointAt(undefined);
      const fits =
        picked && !picked.data.lined && !over.data.lined && this.partnerOf(audioOf(picked)) === audioOf(over);
      if (picked && fits) this.link(picked, over);
      else if (picked && !picked.data.lined) refuse(this, this.numberOf(picked), this.numberOf(over));
      return;
    }
    if (!picked || !this.options.replays) return;
    const begin = this.graphics?.toLocal(picked.toWorld(...(this.options.from ?? FROM)));
    if (!end || (begin && Math.hypot(end.x - begin.x, end.y - begin.y) < SHORT)) this.hear(picked);
  }

  /** Answers to wrong lines: '3+5' is the third question with the answer to the fifth. */
  get refusals(): string[] {
    return refusalsOf(this);
  }

  /** Which question this is, or answers, from 1. */
  private numberOf(item: Node): number {
    return (
      this.options.questions.findIndex((one) => one === audioOf(item) || this.partnerOf(one) === audioOf(item)) + 1
    );
  }

  private partnerOf(question: string): string {
    return this.options.partner?.(question) ?? question;
  }

  private link(question: Node, answer: Node): void {
    this.curStep++;
    question.data.lined = true;
    answer.data.lined = true;
    this.setLook(question, true);
    this.setLook(answer, true);
    for (const face of answer.child('faces')?.children ?? []) hop(face, 1.35);
    this._curTouchNode = undefined;
    const layer = this.graphicsFinal;
    if (layer) {
      const a = layer.toLocal(question.toWorld(...(this.options.from ?? FROM)));
      const b = layer.toLocal(answer.toWorld(...(this.options.to ?? TO)));
      layer
        .get(Graphics)
        ?.moveTo(a.x, a.y)
        .lineTo(b.x, b.y)
        .stroke('#3D2436', 18)
        .moveTo(a.x, a.y)
        .lineTo(b.x, b.y)
        .stroke('#5CC94C', 9);
    }
    void this.playRemoteSound('audio/common/suc');
    this.say(audioOf(answer));
    this.run(this.options.found?.(this.items('question').indexOf(question) + 1, this.curStep) ?? []);
    this.checkWin();
  }

  /** Won when every question has its answer. */
  private checkWin(): void {
    const { length } = this.items('question');
    if (this.curStep === length) this.conclude('won');
    else if (this.curStep % (this.options.rows ?? length) === 0) this.turn();
  }

  /** The next questions and answers take the place of those that are joined. */
  private turn(): void {
    const { rows = 0 } = this.options;
    const free = this.phase.hold();
    const both = (from: number) =>
      ['question', 'answer'].flatMap((column) => this.items(column).slice(from, from + rows));
    this.node.after(SEEN, () => {
      this.dict.graphicsFinal?.get(Graphics)?.clear();
      for (const item of both(this.curStep - rows)) item.active = false;
      for (const item of both(this.curStep)) {
        item.active = true;
        popUp(item);
      }
      free();
    });
  }

  private updateGraphics(): void {
    const { graphics: layer, _curTouchNode: picked, _endPos: end, origin } = this;
    const pen = layer?.get(Graphics);
    const begin = origin?.toWorld(...(this.options.to ?? TO)) ?? picked?.toWorld(...(this.options.from ?? FROM));
    if (!layer || !pen || !begin || !end) return;
    const from = layer.toLocal(begin);
    pen.clear().moveTo(from.x, from.y).lineTo(end.x, end.y).stroke(LINE.colour, LINE.width);
  }

  /** Cuts the line that is still being said. */
  private hear(item: Node): void {
    const key = audioOf(item);
    if (!this.say(key)) this.playSound(key);
  }

  /** Linked items keep the look of picked ones. */
  private setLook(item: Node, on: boolean): void {
    const shown = on || Boolean(item.data.lined);
    const select = item.child('select');
    const normal = item.child('normal');
    if (select) select.active = shown;
    if (normal) normal.active = !shown;
    const text = item.child('text')?.get(Label);
    if (text) text.style = { outline: shown ? OUTLINE : undefined };
  }

  private itemAt(column: string, point: Point): Node | undefined {
    return this.items(column).find((item) => item.active && !item.data.lined && boxContains(item.worldBox(), point));
  }

  private items(column: string): readonly Node[] {
    return this.dict[column]?.children ?? [];
  }
}

const audioOf = (item: Node): string => String(item.data.audio ?? '');
