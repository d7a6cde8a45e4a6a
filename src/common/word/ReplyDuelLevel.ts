/** Reply duels: somebody asks, shuffled replies, both react, the score moves. Who speaks a line stands in the texts. */
import { clamp, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { GameState } from '../level/Phase.ts';
import { nameOf } from '../level/people.ts';
import { hop, type Step, say } from '../telling/Cue.ts';
import type { SpeechOptions } from '../telling/Speech.ts';
import { type Score, Tally } from './Tally.ts';
import { type Reply, type Speakers, type Spoken, type Turn, TurnLevel } from './TurnLevel.ts';

/** How a duel stands after a reply. */
export interface Standing {
  /** The round, from 1. */
  step: number;
  rights: number;
  wrongs: number;
}

export type Reaction = readonly Step[] | ((now: Standing) => readonly Step[]);

/** A thing of the picture that is the right answer to a question; all replies are wrong then. */
export interface Act {
  on: string;
  /** The line that comes with it. */
  line: string;
  /** Only a finger that moves this far to the right counts; a tap when left out. */
  way?: number;
}

export interface ReplyDuelOptions {
  /** Two bars in a tug of war when left out. */
  score?: Score;
  /** Characters that are read in a second; 6.25 when left out. */
  talkSpeed?: number;
  /** Before the first question. */
  opening?: readonly Step[];
  /** Who looks how, question by question: '0012' are the numbers of their looks, 'whole' or 'head' in the picture; '' leaves it to the steps. */
  looks?: Readonly<Record<string, string>>;
  /** Before a question, by its number. */
  before?: Readonly<Record<number, readonly Step[]>> | ((step: number) => readonly Step[]);
  /** By the question's number. */
  acts?: Readonly<Record<number, Act>>;
  /** Two replies that keep their sides: on which the right one stands, round by round: 'LLR'. */
  sides?: string;
  /** What a tap on a thing does, once. */
  taps?: Readonly<Record<string, readonly Step[]>>;
  /** While a reply is spoken. */
  answering?: readonly Step[];
  /** What a reply does to those who hear it. */
  right: Reaction;
  wrong: Reaction;
  won?: readonly Step[];
  lost?: readonly Step[];
}

export class ReplyDuelLevel extends TurnLevel {
  options!: ReplyDuelOptions;
  protected override readonly choices = 'chooseLayer';
  /** Marks the right reply, for whoever tries the level out. */
  isTest = false;
  private choosePosList: readonly Point[] = [];
  private all: readonly Turn[] | undefined;
  private tally!: Tally;
  private wasRight = false;
  /** What the asker has to say to the reply, if anything. */
  private retort = '';

  get talkSpeed(): number {
    return this.options.talkSpeed ?? 6.25;
  }

  protected get asker(): Speakers {
    return this.speakersOf('1');
  }
  protected get answerer(): Speakers {
    return this.speakersOf('1a');
  }

  override onLevelLoad(): void {
    super.onLevelLoad();
    if (this.dict.game) this.dict.game.opacity = 0;
    this.tally = new Tally(this.options.score ?? { kind: 'tug' }, this.totalNum, (name) => this.find(name));
    this.choosePosList = this.buttons.map(({ x, y }) => ({ x, y }));
    this.bindThings();
    const [right] = this.buttons;
    if (this.isTest && right) right.tint = 0xff0000;
  }

  override onLevelReady(): void {
    const { opening = [] } = this.options;
    this.useWordTips();
    if (this.dict.game) this.dict.game.opacity = 255;
    this.view.open(0);
    this.phase.state = GameState.waitTouch;
    this.run(opening, () => this.updateTalk(this.opening));
  }

  private bindThings(): void {
    const { acts = {}, taps = {} } = this.options;
    // A finger that has left the thing has still touched and moved it.
    const bind = (name: string, run: (event: TouchEvent) => void) => {
      for (const kind of ['end', 'cancel'] as const) this.find(name)?.on(kind, run);
    };
    for (const [step, { on, line, way = 0 }] of Object.entries(acts)) {
      const thing = this.find(on);
      const home = thing?.x ?? 0;
      const act = () => {
        if (Number(step) === this.curStep) this.answerWith(this.spoken(line));
      };
      // It comes along with the finger as far as it has to; let go too early, it jumps back.
      if (way)
        thing?.on('move', ({ x, startX }) => {
          thing.x = home + clamp(x - startX, 0, way);
          if (x - startX >= way) act();
        });
      bind(on, () => {
        if (!way) act();
        else if (thing) thing.x = home;
      });
    }
    for (const [name, steps] of Object.entries(taps)) {
      let isDone = false;
      bind(name, () => {
        if (!isDone) this.run(steps);
        isDone = true;
      });
    }
  }

  private spoken(voice: string): Spoken {
    const text = this.texts?.lines?.[voice]?.[1] ?? '';
    // A song is heard to its end.
    const hold = this.texts?.songs?.[voice] ? this.sounds.seconds(voice) : this.getTalkTime(text);
    return { voice, text, hold };
  }

  /** Lines '3' (asked), '3a' (the right reply), '3b', '3c', and '3b2', the asker's answer; button texts under the same names. */
  protected turns(): readonly Turn[] {
    if (this.all) return this.all;
    const { lines = {}, buttons = {} } = this.texts ?? {};
    const turns: Turn[] = [];
    for (let step = 1; lines[step]; step++) {
      const keys = [...'abcdefgh'].map((letter) => `${step}${letter}`).filter((key) => buttons[key]);
      const replies = keys.map((key) => ({
        key,
        label: buttons[key] ?? '',
        says: this.spoken(key),
        right: key.endsWith('a') && !this.options.acts?.[step],
      }));
      turns.push({ asks: this.spoken(String(step)), replies });
    }
    this.all = turns;
    return turns;
  }

  /** Seconds that a line is held: by its length, whatever its voice takes. */
  getTalkTime(text: string): number {
    return Math.round((text.length / this.talkSpeed) * 100) / 100;
  }

  override updateTalk(delay = 0): void {
    if (this.phase.isOver) return;
    this.updateChoosePos();
    this.changeLooks();
    const { before = {} } = this.options;
    const next = this.curStep + 1;
    const steps = typeof before === 'function' ? before(next) : before[next];
    this.run(steps ?? [], () => super.updateTalk(delay));
  }

  private changeLooks(): void {
    for (const [name, looks] of Object.entries(this.options.looks ?? {})) {
      const body = this.find(name)?.get(Skeleton);
      const look = Number(looks[this.curStep]);
      const part = body?.figure?.looks?.whole ? 'whole' : 'head';
      if (!body || Number.isNaN(look) || body.lookOf(part) === look) continue;
      body.wear(part, look);
      hop(body.node, 1.04);
    }
  }

  protected override turnOut(body: Skeleton): void {
    if (!(body.node.key in (this.options.looks ?? {}))) super.turnOut(body);
  }

  /** Buttons keep their reply and change places; where there are fewer replies, the last places stay empty. */
  private updateChoosePos(): void {
    const { sides } = this.options;
    const places = this.choosePosList.slice(0, this.turns()[this.curStep]?.replies.length);
    if (sides) {
      const isLeft = sides[this.curStep] === 'L';
      places.sort((a, b) => (isLeft ? a.x - b.x : b.x - a.x));
    } else LevelUtil.fisherYatesShuffle(places, game.host.random);
    places.forEach(({ x, y }, i) => {
      this.buttons[i]?.setPosition(x, y);
    });
  }

  protected override answer(reply: Reply): void {
    const { tally } = this;
    this.wasRight = reply.right;
    this.retort = reply.key && `${reply.key}2`;
    tally.count(reply.right);
    if (this.isLast) this.ending.expect(tally.isWon ? 'won' : 'lost');
    this.run(this.options.answering ?? []);
    super.answer(reply);
  }

  protected react(right: boolean): void {
    const { options, tally } = this;
    const reaction = right ? options.right : options.wrong;
    const { rights, wrongs } = tally;
    const steps = typeof reaction === 'function' ? reaction({ step: this.curStep, rights, wrongs }) : reaction;
    const retort = this.texts?.lines?.[this.retort] ? [say(this.retort)] : [];
    this.run([...retort, ...steps], () => {
      tally.show();
      this.node.after(this.isLast ? 0.3 : 0.8, () => this.next());
    });
  }

  /** No question follows: the last one is asked again where it has to end well. */
  private get isLast(): boolean {
    const { score, isSpent } = this.tally;
    if (isSpent || this.curStep < this.totalNum) return isSpent;
    return this.wasRight || score.kind !== 'hearts' || !score.endsWell;
  }

  protected override next(delay = 0): void {
    if (this.isLast) this.checkWin();
    else {
      if (this.curStep === this.totalNum) this.curStep--;
      super.next(delay);
    }
  }

  protected checkWin(): void {
    const { won = [], lost = [] } = this.options;
    const { isWon } = this.tally;
    if (isWon) {
      this.suc(won);
      return;
    }
    this.run(lost);
    this.fail(1);
  }

  /** Every speaker has a bubble; who has none speaks in the task line's place. */
  override say(line: string, bubble?: string, options: SpeechOptions = {}): number {
    return super.say(line, bubble ?? this.speakersOf(line).bubble, options);
  }

  protected override get closing(): undefined {
    return undefined;
  }

  protected override speakersOf(line: string): Speakers {
    const who = nameOf(this.texts?.lines?.[line]?.[0] ?? '');
    let body: Node | undefined;
    this.node.walk((node) => {
      if (node.get(Skeleton)?.figure?.who === who && node.activeInTree) body = node;
    });
    const key = body?.key ?? who;
    return { figure: key, bubble: `${key}_talk`, talks: 'talk', rests: 'idle' };
  }
}
