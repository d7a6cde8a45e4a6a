/** Reply duels: somebody asks, shuffled replies, both react, the score moves. Who speaks a line stands in the texts. */
import { clamp, type Point } from '../../engine/core/geometry.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { GameState } from '../level/Phase.ts';
import { nameOf } from '../level/people.ts';
import { hop, type Step, say } from '../telling/Cue.ts';
import type { SpeechOptions } from '../telling/Speech.ts';
import { ROW } from './replyList.ts';
import { type Score, Tally } from './Tally.ts';
import { type Reply, type Speakers, type Spoken, type Turn, TurnLevel } from './TurnLevel.ts';

/** How a duel stands after a reply. */
export interface Standing {
  /** The round, from 1. */
  step: number;
  rights: number;
  wrongs: number;
  /** The letter of the reply: 'a' is the right one; '' where a thing has answered. */
  reply: string;
}

export type Reaction = readonly Step[] | ((now: Standing) => readonly Step[]);

/**
 * A thing of the picture that is the right answer to a question; all replies are wrong then. Before its time it says
 * the line 'notbook', and 'book?' to a tap where it has to be pushed.
 */
export interface Act {
  on: string;
  /** The line that comes with it. */
  line: string;
  /** Only a finger that moves this far to the right counts; a tap when left out. */
  way?: number;
  /** To the left as well. */
  either?: boolean;
  /** What becomes of the thing, at once. */
  runs?: readonly Step[];
  /** A refused reply costs nothing: the question is asked again without it, while another one is left. */
  insists?: boolean;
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
  /** What a finger that is drawn over a thing does, once, at any time. */
  swipes?: Readonly<Record<string, readonly Step[]>>;
  /** While a reply is spoken. */
  answering?: readonly Step[];
  /** What a reply does to those who hear it. */
  right: Reaction;
  wrong: Reaction;
  won?: readonly Step[];
  lost?: readonly Step[];
}

/** Way from which a finger is drawn over a thing. */
const DRAWN = 20;

export class ReplyDuelLevel extends TurnLevel {
  options!: ReplyDuelOptions;
  protected override readonly choices = 'chooseLayer';
  /** Things that are no answer, and say so in their line. */
  innocent: readonly string[] = [];
  /** Marks the right reply, for whoever tries the level out. */
  isTest = false;
  private choosePosList: readonly Point[] = [];
  private all: readonly Turn[] | undefined;
  private tally!: Tally;
  private wasRight = false;
  /** The reply that was given. */
  private given = '';
  /** Replies that a question has refused, and is asked again without. */
  private readonly refused = new Set<string>();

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
    const { acts = {}, swipes = {} } = this.options;
    for (const [step, act] of Object.entries(acts)) this.bindAct(Number(step), act);
    for (const [name, steps] of Object.entries(swipes)) {
      let isDone = false;
      this.find(name)?.on('move', ({ x, startX }) => {
        if (isDone || Math.abs(x - startX) <= DRAWN) return;
        isDone = true;
        this.run(steps);
      });
    }
    for (const name of this.innocent)
      this.find(name)?.on('end', () => {
        // Meanwhile the question can still be read.
        if (this.isOffered) this.say(name, 'msg');
      });
  }

  private bindAct(step: number, { on, line, way = 0, either = false, runs = [] }: Act): void {
    const thing = this.find(on);
    if (!thing) return;
    const home = thing.x;
    const act = () => {
      if (step !== this.curStep || !this.isOffered) return;
      this.run(runs);
      this.answerWith(this.spoken(line));
    };
    // It comes along with the finger as far as it has to; let go too early, it jumps back.
    if (way)
      thing.on('move', ({ x, startX }) => {
        const moved = clamp(x - startX, either ? -way : 0, way);
        thing.x = home + moved;
        if (Math.abs(moved) === way) act();
      });
    // A finger that has left the thing has still touched and moved it.
    for (const kind of ['end', 'cancel'] as const)
      thing.on(kind, () => {
        // Before its question has come, it says that it answers another one; later, that a tap is not enough.
        if (this.isOffered && step >= this.curStep) this.say(step > this.curStep ? `not${on}` : `${on}?`, 'msg');
        if (way) thing.x = home;
        else act();
      });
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
      const replies = keys.map((key, button) => ({
        key,
        button,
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
    // Asked again, it is still the same turn.
    const isSameTurn = [...this.refused].some((key) => Number.parseInt(key, 10) === this.curStep);
    if (!isSameTurn && !(body.node.key in (this.options.looks ?? {}))) super.turnOut(body);
  }

  /** Buttons keep their reply and change places; where there are fewer replies, the last places stay empty. */
  private updateChoosePos(): void {
    const { sides } = this.options;
    const replies = this.left(this.turns()[this.curStep]?.replies);
    const places = this.choosePosList.slice(0, replies.length);
    if (sides) {
      const isLeft = sides[this.curStep] === 'L';
      places.sort((a, b) => (isLeft ? a.x - b.x : b.x - a.x));
    } else LevelUtil.fisherYatesShuffle(places, game.host.random);
    places.forEach(({ x, y }, i) => {
      this.buttons[replies[i]?.button ?? i]?.setPosition(x, y);
    });
    const list = this.find('answerScrollView')?.get(ScrollView);
    if (!list?.content) return;
    list.content.height = ROW / 2 - Math.min(...places.map(({ y }) => y));
    list.scrollTo(0);
  }

  /** Replies that can still be given. */
  private left(replies: readonly Reply[] = []): readonly Reply[] {
    return replies.filter(({ key }) => !this.refused.has(key));
  }

  protected override ask({ asks, replies }: Turn): void {
    super.ask({ asks, replies: this.left(replies) });
  }

  protected override insists({ right }: Reply): boolean {
    const isLastOne = this.left(this.turns()[this.curStep - 1]?.replies).length < 2;
    return !right && !isLastOne && Boolean(this.options.acts?.[this.curStep]?.insists);
  }

  protected override answer(reply: Reply): void {
    const { tally } = this;
    if (this.insists(reply)) {
      this.given = reply.key;
      super.answer(reply);
      return;
    }
    this.wasRight = reply.right;
    this.given = reply.key;
    tally.count(reply.right);
    if (this.isLast) this.ending.expect(tally.isWon ? 'won' : 'lost');
    this.run(this.options.answering ?? []);
    super.answer(reply);
  }

  protected react(right: boolean): void {
    const { options, tally } = this;
    const reply = this.turns()[this.curStep - 1]?.replies.find(({ key }) => key === this.given);
    if (reply && this.insists(reply)) {
      this.refused.add(reply.key);
      this.run(this.retort(false), () => {
        this.curStep--;
        this.updateTalk(0.3);
      });
      return;
    }
    const reaction = right ? options.right : options.wrong;
    const { rights, wrongs } = tally;
    const now = { step: this.curStep, rights, wrongs, reply: this.given.slice(-1) };
    const steps = typeof reaction === 'function' ? reaction(now) : reaction;
    this.run([...this.retort(right), ...steps], () => {
      tally.show();
      this.node.after(this.isLast ? 0.2 : 0.8, () => this.next());
    });
  }

  /** What the asker has to say to the reply, or to any wrong one. */
  private retort(right: boolean): Step[] {
    const line = this.firstLine(this.given && `${this.given}2`, !right && `${this.curStep}?`);
    return line ? [say(line)] : [];
  }

  /** The line '3+' is somebody else's, who has a word to question 3. */
  protected override afterAsking(next: () => void): void {
    const line = `${this.curStep}+`;
    this.run(this.texts?.lines?.[line] ? [say(line)] : [], next);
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
