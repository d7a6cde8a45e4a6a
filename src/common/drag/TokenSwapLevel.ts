/** Tokens dragged onto things turn each into its better self. A token is used up by a hit, or comes back; after a miss it jumps home. */
import { centreOf, clamp, type Point } from '../../engine/core/geometry.ts';
import { drawnLater } from '../../engine/input/hit.ts';
import { isWithin, type TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Gesture, Hands } from '../hands/Hands.ts';
import { checkInnocent, dropRefusals } from '../hands/innocent.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { OwnTime } from '../level/OwnTime.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';
import { hide, hop, type Step, show } from '../telling/Cue.ts';
import { heartOf, meantAt, type Target } from './tokenPlaces.ts';

/** Two clocks, the way back and forward, and what they make of a thing. Any other token makes it new. */
const CLOCKS: readonly string[] = ['old', 'new'];

export interface TokenOptions {
  /** Things that must not be changed: they lose the level. */
  traps?: readonly number[];
  /** Way by which the page can be dragged up and down; none when left out, as most pages fit their window. */
  touchMoveOffset?: number;
  /** The token comes back after each change. */
  returns?: boolean;
  /** What lies under the finger changes, not what the token lies on. */
  finger?: boolean;
  /**
   * Where there are several kinds of token, the one that each thing takes, by its picture. What is wrong is refused, and the line
   * 'not3' says why, or 'nail@3' why not that one. Two clocks, 'old' and 'new', come back: the wrong one makes a thing worse, until the right one comes.
   */
  wants?: Readonly<Record<number, string>>;
  /** What has to be changed, or done by hand, before a thing takes its token: { 5: [3, 'open'] }. The line '5?' says why. */
  needs?: Readonly<Record<number, readonly (number | string)[]>>;
  /**
   * Somebody asks for one thing after the other, and never names it: the line 'ask3' asks for thing 3, or the picture of that name.
   * The line '3?' helps whoever takes another one for it, 'ask3@7' whoever takes thing 7.
   */
  asks?: readonly number[];
  /** What is done by hand besides. Changed things count as done: 'area_3'. Rows with a name under `done`, which is also their tip's, belong to the win. */
  rules?: readonly Rule[];
  /** Runs before the first move; the tokens come with its end. */
  opening?: readonly Step[];
  /** What else happens when a thing changes, by its number. */
  runs?: Readonly<Record<number, readonly Step[]>>;
  /** Runs after the last change and its line, before the win. */
  closing?: readonly Step[];
}

/** Seconds of the level's own clock. */
const TIME = 120;
/** Seconds in which the line of a trap can be read. */
const REGRET = 2;
/** Seconds in which a token comes back from a thing. */
const RETURN = 0.2;
/** Seconds from an answer to the next question. */
const NEXT = 0.7;
/** Side of the area that marks where a thing is. */
const AREA = 40;

export class TokenSwapLevel extends SceneLevel {
  options!: TokenOptions;
  protected override readonly tools = ['purse', 'gold'];
  private time!: OwnTime;
  private hands!: Hands;
  protected readonly changed = new Set<number>();
  /** Areas that lie where their things are. */
  private loose: readonly Node[] = [];
  /** Tokens that lie under another one, by that one: only the uppermost is shown. */
  private readonly below = new Map<Node, Node>();
  private reach: Reach | undefined;
  /** Names of what looks as if it mattered: the line of that name says why it does not. */
  innocent: readonly string[] = [];
  /** What the wrong clock has made of things. */
  protected readonly worse = new Map<number, string>();

  override onLevelStart(): void {
    this.time = new OwnTime(this, this.dict.lblcTime, TIME);
    if (this.options.opening && this.dict.gold) this.dict.gold.active = false;
  }

  override onLevelReady(): void {
    const { body, gold, touchM } = this.dict;
    const { touchMoveOffset = 0, opening, returns, rules } = this.options;
    for (const thing of body?.children ?? []) thing.active = thing.active && !CLOCKS.includes(lookOf(thing));
    this.loose = (this.dict.areaRoot?.children ?? []).filter((area) => !area.width);
    for (const area of this.dict.areaRoot?.children ?? []) area.data.wants = this.options.wants?.[numberOf(area)];
    this.measure();
    this.hands = new Hands({ phase: this.phase, onGesture: (thing, gesture) => this.settle(thing, gesture) });
    checkInnocent(this, this.innocent);
    for (const name of this.innocent) {
      const thing = this.find(name);
      if (thing) this.hands.bind(thing);
    }
    for (const [i, token] of gold?.children.entries() ?? []) {
      this.hands.bind(token, { drag: true, back: this.hasClocks || returns ? RETURN : 0 });
      const under = gold?.children[i - 1];
      if (!under || under.x !== token.x || under.y !== token.y) continue;
      under.active = false;
      this.below.set(token, under);
    }
    if (rules) {
      this.reach = new Reach(this, { rows: rules, onRow: (_thing, row) => this.work(row) });
      this.reach.open();
    }
    touchM?.on('move', (event: TouchEvent) => {
      touchM.y = clamp(touchM.y + event.dy, -touchMoveOffset, touchMoveOffset);
    });
    this.useWordTips();
    this.begin(opening && [...opening, show('gold', 0.3)]);
    this.ask();
  }

  /** What somebody asks for now. */
  private get asked(): number | undefined {
    return this.options.asks?.find((thing) => !this.changed.has(thing));
  }

  /** The question stands until it is answered. */
  private ask(): void {
    const { asked } = this;
    for (const one of this.options.asks ?? []) {
      const picture = this.find(`ask${one}`);
      if (!picture || picture.active === (one === asked)) continue;
      picture.active = one === asked;
      if (picture.active) popUp(picture);
    }
    if (this.texts?.lines?.[`ask${asked}`]) this.say(`ask${asked}`, undefined, { stays: true });
  }

  private get hasClocks(): boolean {
    return Object.values(this.options.wants ?? {}).some((token) => CLOCKS.includes(token));
  }

  /** An area without a size lies where its thing is seen best. */
  private measure(): void {
    const targets = this.targetsFor('');
    for (const area of this.loose) {
      const target = targets.find(({ name }) => name === area.key);
      if (!target) continue;
      const heart = heartOf(target, targets);
      const { x, y } = area.parent?.toLocal(heart) ?? heart;
      area.setPosition(x, y);
      area.setSize(AREA, AREA);
    }
  }

  /** What can still become that, and what never changes, from the back to the front. A thing without a picture is where its area is. */
  private targetsFor(look: string): Target[] {
    const { traps = [] } = this.options;
    const things = (this.dict.areaRoot?.children ?? []).flatMap((area): Target[] => {
      const number = numberOf(area);
      if (this.changed.has(number) || this.worse.get(number) === look) return [];
      const shown = this.dict.body?.children.filter((node) => isLook(node, number) && node.active) ?? [];
      return [{ name: area.key, shown: shown.length ? shown : [area], isFatal: traps.includes(number) }];
    });
    const others = this.innocent.flatMap((name): Target[] => {
      const node = this.find(name);
      return node?.activeInTree ? [{ name, shown: [node], isInnocent: true }] : [];
    });
    return [...things, ...others].sort((a, b) => (a.shown[0] && b.shown[0] ? drawnLater(b.shown[0], a.shown[0]) : 0));
  }

  override meansFor(thing: Node): readonly Node[] {
    const waits = this.targetsFor('').some(
      ({ shown, isInnocent }) => !isInnocent && shown.some((one) => isWithin(thing, one)),
    );
    return waits ? (this.dict.gold?.children.filter(({ active }) => active) ?? []) : [];
  }

  private settle(thing: Node, gesture: Gesture): boolean {
    if (this.phase.isOver) return false;
    if (this.innocent.includes(thing.key)) this.refuse(thing.key, thing.key);
    else if (gesture.kind === 'drop')
      return this.drop(thing, this.options.finger ? gesture.at : centreOf(thing.worldBox()));
    return false;
  }

  private refuse(thing: string, line: string): void {
    const node = this.find(thing);
    if (node) hop(node, 1.06);
    this.say(line);
  }

  /** A nail in the soup: the line 'nail@3' says what is wrong with that. */
  get refusals(): string[] {
    return dropRefusals(this);
  }

  private answerOf(who: string, thing: number | string, otherwise: string): string {
    return this.firstLine(`${who}@${thing}`) ?? otherwise;
  }

  private drop(token: Node, place: Point): boolean {
    const { wants, returns } = this.options;
    const isClock = CLOCKS.includes(token.key);
    const look = isClock ? token.key : NEW;
    const target = meantAt(this.targetsFor(look), place);
    if (!target) return false;
    const number = target.isInnocent ? undefined : numberIn(target.name);
    const isWrong = number !== undefined && !isClock && wants && wants[number] !== kindOf(token);
    if (number === undefined || isWrong) {
      const otherwise = number === undefined ? target.name : `not${number}`;
      this.refuse(target.shown[0]?.key ?? '', this.answerOf(kindOf(token), number ?? target.name, otherwise));
      return false;
    }
    const { asked } = this;
    if (asked !== undefined && asked !== number) {
      this.refuse(target.shown[0]?.key ?? '', this.answerOf(`ask${asked}`, number, `${asked}?`));
      return false;
    }
    const lacks = this.lackOf(number);
    if (lacks !== undefined) {
      this.urge(this.thingOf(lacks), [String(number)]);
      return false;
    }
    const hitch = this.hitchFor(number);
    if (hitch) {
      this.refuse(target.shown[0]?.key ?? '', hitch);
      return false;
    }
    const isSpent = !isClock && !returns;
    if (isSpent) {
      this.hands.release(token);
      token.destroy();
      const next = this.below.get(token);
      if (next) next.active = true;
      if (this.dict.purse && !this.dict.gold?.children.length) this.run([hide('purse', 0.25)]);
    }
    this.time.begin();
    this.change(number, look);
    return isSpent;
  }

  /** For levels with code of their own: the line that says why this thing cannot be changed now. */
  protected hitchFor(_thing: number): string | undefined {
    return undefined;
  }

  private lackOf(thing: number): number | string | undefined {
    return this.options.needs?.[thing]?.find((one) => !this.hasDone(one));
  }

  /** Its tip comes after those for what can be changed now. */
  private isBlocked(thing: number): boolean {
    return this.lackOf(thing) !== undefined || this.hitchFor(thing) !== undefined;
  }

  private hasDone(step: number | string): boolean {
    return typeof step === 'number' ? this.changed.has(step) : Boolean(this.reach?.rules.done.has(step));
  }

  /** What a step is done to. A tool is not given away: the one that needs it trembles. */
  private thingOf(step: number | string): Node | undefined {
    if (typeof step === 'number') return this.targetsFor('').find(({ name }) => name === `area_${step}`)?.shown[0];
    const row = this.options.rules?.find(({ done }) => done === step);
    return this.find((row && 'onto' in row && row.onto) || (row?.on ?? ''));
  }

  protected change(number: number, look: string): void {
    const { traps = [], wants, runs = {} } = this.options;
    for (const thing of this.dict.body?.children ?? []) {
      if (!isLook(thing, number)) continue;
      thing.active = lookOf(thing) === look;
      if (thing.active) popUp(thing);
    }
    void this.playRemoteSound(LevelConstant.AUDIO_URL.CLICK);
    if (this.hasClocks && !traps.includes(number) && wants?.[number] !== look) {
      this.worse.set(number, look);
      this.measure();
      this.say(String(WORSE + number));
      return;
    }
    this.changed.add(number);
    this.reach?.rules.done.add(`area_${number}`);
    this.tipHelper?.delete(number);
    this.tipHelper?.prefer(
      (this.texts?.tips ?? []).map(({ id }) => String(id)).filter((id) => !this.isBlocked(Number(id))),
    );
    this.say(String(BETTER + number));
    this.run(runs[number] ?? []);
    this.node.after(NEXT, () => this.ask());
    if (traps.includes(number)) this.conclude('lost', { before: REGRET });
    else if (this.isDone(traps)) this.finish();
  }

  private work(row: Rule): void {
    if (row.done) this.tipHelper?.delete(row.done);
    if (this.isDone(this.options.traps)) this.foresee(this.options.closing);
    const free = this.phase.hold();
    this.run(row.runs ?? [], () => {
      free();
      if (this.isDone(this.options.traps)) this.finish();
    });
  }

  private isDone(traps: readonly number[] = []): boolean {
    const { rules = [] } = this.options;
    if (rules.some(({ done }) => done && !this.reach?.rules.done.has(done))) return false;
    const things = (this.dict.areaRoot?.children ?? []).map(numberOf);
    return things.every((one) => traps.includes(one) || this.changed.has(one));
  }

  private finish(): void {
    this.conclude('won', { closing: this.options.closing });
  }
}

const NEW = 'new';

/** 'part_3' is the thing as it was, 'new_3' and 'old_3' are what becomes of it; 'area_3' belongs to them. */
const lookOf = ({ key }: Node): string => key.slice(0, key.lastIndexOf('_'));
const numberIn = (name: string): number => Number(name.slice(name.lastIndexOf('_') + 1));
const numberOf = ({ key }: Node): number => numberIn(key);
const isLook = (node: Node, number: number): boolean =>
  ['part', ...CLOCKS].includes(lookOf(node)) && numberOf(node) === number;

/** The picture of a token says what it is. */
const kindOf = ({ name }: Node): string => name.slice(0, name.indexOf('='));

/** Thing 3 has the line '103' when it gets better, and '203' when it gets worse. */
const BETTER = 100;
const WORSE = 200;
