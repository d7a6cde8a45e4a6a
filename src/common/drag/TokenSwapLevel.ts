/** Tokens dragged onto things turn each into its better self. A token is used up by a hit, or comes back; after a miss it jumps home. */
import { clamp } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { type Gesture, Hands } from '../hands/Hands.ts';
import { hit } from '../hands/hit.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { OwnTime } from '../level/OwnTime.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { popUp } from '../telling/accents.ts';
import { type Step, show } from '../telling/Cue.ts';

/** One of two clocks: the way back, or forward. */
export type Clock = 'old' | 'new';

export interface TokenOptions {
  /** Things that must not be changed: they lose the level. */
  traps?: readonly number[];
  /** Way by which the page can be dragged up and down; 10 when left out. */
  touchMoveOffset?: number;
  /** The token comes back after each change. */
  returns?: boolean;
  /** What lies under the finger changes, not what the token meets. */
  finger?: boolean;
  /** Two clocks that come back: the one that makes each thing better. The other one makes it worse, until the right one comes. */
  wants?: Readonly<Record<number, Clock>>;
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
/** Least side of what a token can be dropped on. */
const LEAST = 40;

export class TokenSwapLevel extends SceneLevel {
  options!: TokenOptions;
  protected override readonly tools = ['purse', 'gold'];
  private time!: OwnTime;
  private hands!: Hands;
  private readonly changed = new Set<number>();
  private reach: Reach | undefined;
  /** What the wrong clock has made of things. */
  private readonly worse = new Map<number, string>();

  override onLevelStart(): void {
    this.time = new OwnTime(this, this.dict.lblcTime, TIME);
    if (this.options.opening && this.dict.gold) this.dict.gold.active = false;
  }

  override onLevelReady(): void {
    const { body, gold, touchM } = this.dict;
    const { touchMoveOffset = 10, opening, wants, returns, rules } = this.options;
    for (const thing of body?.children ?? []) {
      if (lookOf(thing) === NOW) this.measure(thing);
      else thing.active = false;
    }
    this.hands = new Hands({ phase: this.phase, onGesture: (token, gesture) => this.drop(token, gesture) });
    for (const token of gold?.children ?? [])
      this.hands.bind(token, { drag: true, back: wants || returns ? RETURN : 0 });
    if (rules) {
      this.reach = new Reach(this, { rows: rules, onRow: (_thing, row) => this.work(row) });
      this.reach.open();
    }
    touchM?.on('move', (event: TouchEvent) => {
      touchM.y = clamp(touchM.y + event.dy, -touchMoveOffset, touchMoveOffset);
    });
    this.useWordTips();
    this.begin(opening && [...opening, show('gold', 0.3)]);
  }

  /** What has no size of its own is hit where the thing is seen: less by half a token all around, so that the token's middle decides. */
  private measure(thing: Node): void {
    const area = this.dict[`area_${numberOf(thing)}`];
    if (!area || area.width) return;
    const { x, y, width, height } = thing.box;
    const { scale } = thing;
    const token = this.options.finger ? undefined : this.dict.gold?.children[0];
    const less = (side: number, by = 0) => Math.max(side * scale - by, LEAST);
    area.setSize(less(width, token?.width), less(height, token?.height));
    area.setPosition(thing.x + (x + width / 2) * scale, thing.y + (y + height / 2) * scale);
  }

  private drop(token: Node, gesture: Gesture): boolean {
    if (gesture.kind !== 'drop' || this.phase.isOver) return false;
    const { finger, wants, returns } = this.options;
    const meets = finger ? hit.finger : hit.outlines;
    const look = wants ? token.key : NEW;
    const area = this.dict.areaRoot?.children.findLast((one) => {
      const number = numberOf(one);
      return !this.changed.has(number) && this.worse.get(number) !== look && meets(token, one, gesture.at);
    });
    if (!area) return false;
    const isSpent = !wants && !returns;
    if (isSpent) {
      this.hands.release(token);
      token.destroy();
    }
    this.time.begin();
    this.change(numberOf(area), look);
    return isSpent;
  }

  private change(number: number, look: string): void {
    const { traps = [], wants, runs = {} } = this.options;
    for (const thing of this.dict.body?.children ?? []) {
      if (numberOf(thing) !== number) continue;
      thing.active = lookOf(thing) === look;
      if (thing.active) popUp(thing);
    }
    void this.playRemoteSound(LevelConstant.AUDIO_URL.CLICK);
    if (wants && !traps.includes(number) && wants[number] !== look) {
      this.worse.set(number, look);
      this.say(String(WORSE + number));
      return;
    }
    this.changed.add(number);
    this.reach?.rules.done.add(`area_${number}`);
    this.tipHelper?.delete(number);
    this.say(String(BETTER + number));
    this.run(runs[number] ?? []);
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

const NOW = 'part';
const NEW = 'new';

/** 'part_3' is the thing as it was, 'new_3' and 'old_3' are what becomes of it. */
const lookOf = (node: Node): string => node.key.slice(0, node.key.lastIndexOf('_'));

/** 'part_3', 'new_3', 'old_3' and 'area_3' belong together. */
const numberOf = (node: Node): number => Number(node.key.slice(node.key.lastIndexOf('_') + 1));

/** Thing 3 has the line '103' when it gets better, and '203' when it gets worse. */
const BETTER = 100;
const WORSE = 200;
