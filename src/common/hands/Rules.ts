/** What a gesture does, as rows of data: the first row that fits is carried out, and counts once. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Step } from '../telling/Cue.ts';
import { type Direction, type Gesture, type Grip, type Hands, LIFTED, LONG_PRESS } from './Hands.ts';
import { type Hit, hit } from './hit.ts';
import { type Lean, leans } from './leaning.ts';

/** What every row may say, whatever its gesture. */
export interface Row {
  /** The thing, by its node name. */
  on: string;
  /** Only the nth time this gesture is made on the thing, from 1. */
  nth?: number;
  /** Steps that must have been done, by the names under `done`. */
  needs?: readonly string[];
  /** Steps that must not have been done. */
  unless?: readonly string[];
  /** Things that must be seen now. */
  seen?: readonly string[];
  /** Name of this step for the other rows; a find's id counts as one too. */
  done?: string;
  /** Reports a find. */
  find?: string;
  runs?: readonly Step[];
  /** The thing is used up: it stays where it is and lets touches through. Others that go with it are named. */
  uses?: boolean | readonly string[];
  /** May be done again and again. */
  again?: boolean;
}

export interface Tapped {
  /** A tap when left out. */
  do?: 'tap' | 'double' | 'hold';
  /** Of a press; 0.6 when left out. */
  seconds?: number;
  /** Where the thing must lie meanwhile. */
  onto?: string;
  hit?: Hit;
}

/** Carried and let go. */
export interface Dropped {
  do: 'drop';
  /** Where it must be dropped; anywhere when left out. */
  onto?: string;
  hit?: Hit;
  /** Let go in the wrong place, it stays there. */
  rests?: boolean;
  /** At its edges the picture does not come along. */
  steady?: boolean;
  /** It cannot even be taken up before its time. */
  locked?: boolean;
}

/** Carried over something: told while it is still in hand, when it comes there and now and then while it moves there. */
export interface Carried {
  do: 'over';
  onto: string;
  hit?: Hit;
  /** When it leaves that place again, or is let go. */
  away?: readonly Step[];
  /** Let go, it stays there. */
  rests?: boolean;
  /** At its edges the picture does not come along. */
  steady?: boolean;
}

/** Moved along one axis from its home, up to the end of its way. */
export interface Slid {
  do: 'slide';
  /** 'right' when left out. */
  along?: Direction;
  /** 100 when left out. */
  way?: number;
  /** Let go too early, it stays there and the next push goes on from there; with `false` it goes home. */
  rests?: boolean;
}

/** Turned around its place. */
export interface Turned {
  do: 'turn';
  /** Degrees, counter-clockwise; 90 when left out. 0: until it stands straight. */
  way?: number;
}

export interface Swiped {
  /** 'pull': to whichever side. */
  do: Direction | 'pull';
  /** It has to go further than this; 60 when left out. */
  way?: number;
  /** It has to go this way too, as far. */
  also?: Direction;
  /** Strokes of one touch add up: pulling, wiping, tickling. */
  sums?: boolean;
  /** The thing comes along with the finger; what is hidden by its own steps always does, unless this is false. */
  follows?: boolean;
  /** Let go too early, it stays there. */
  rests?: boolean;
}

/** One gesture on one thing, and what it does. */
export type Rule = Row & (Tapped | Dropped | Carried | Slid | Turned | Swiped);

const SWIPE = 60;
const TAPS: readonly unknown[] = ['tap', 'double', 'hold'];
const ALONG: Readonly<Record<Swiped['do'], Lean>> = {
  left: { x: -1 },
  right: { x: 1 },
  up: { y: 1 },
  down: { y: -1 },
  pull: { x: -1 },
};

export class Rules<R extends Rule = Rule> {
  readonly done = new Set<string>();
  private readonly spent = new Set<R>();
  private readonly counts = new Map<string, number>();

  constructor(
    readonly rows: readonly R[],
    private readonly find: (name: string) => Node | undefined,
  ) {}

  /** Makes everything touchable that a row names; `more` holds where no row says otherwise. */
  arm(hands: Hands, report: (text: string) => void, more: Grip = {}): void {
    for (const name of new Set(this.rows.map((row) => row.on))) {
      const thing = this.find(name);
      if (!thing) {
        report(`no thing '${name}'`);
        continue;
      }
      hands.bind(thing, { ...more, ...this.gripOf(name) });
      leans(thing, () => this.wayOf(name, thing));
    }
  }

  /** How a thing has to be held so that its rows can happen. */
  private gripOf(name: string): Grip {
    const grip: Grip = {};
    for (const row of this.rows) {
      if (row.on !== name) continue;
      if (row.do === 'drop' || row.do === 'over') {
        grip.drag = true;
        if (row.rests) grip.back = 'stays';
        if (row.steady) grip.steady = true;
        if (row.do === 'drop' && row.locked) grip.isLocked = () => !this.isDue(row);
      } else if (row.do === 'slide') {
        grip.slide = slideOf(row);
        if (row.rests !== false) grip.back = 'stays';
      } else if (row.do === 'turn') grip.turn = row.way ?? 90;
      else if (row.do === 'hold') grip.hold = row.seconds ?? LONG_PRESS;
      else if (isSwipe(row)) {
        grip.swipe = Math.min(grip.swipe ?? 9999, row.way ?? SWIPE);
        if (row.sums) grip.sums = true;
        if (row.follows ?? isCover(row)) grip.follows = true;
        if (row.rests) grip.back = 'stays';
      }
    }
    return grip;
  }

  /** Which way the thing can be moved now. */
  private wayOf(name: string, thing: Node): Lean | undefined {
    const next = this.rows.find((row) => row.on === name && !TAPS.includes(row.do ?? 'tap') && this.isDue(row));
    if (!next) return undefined;
    if (next.do === 'drop' || next.do === 'over') return LIFTED;
    if (next.do === 'turn') return { angle: Math.sign(next.way ?? 90) || -Math.sign(thing.angle) };
    return ALONG[next.do === 'slide' ? (next.along ?? 'right') : (next.do as Swiped['do'])];
  }

  /** The row that this gesture carries out; it counts as done from now on. `on` names a thing that stands for another one. */
  take(thing: Node, gesture: Gesture, on = thing.key): R | undefined {
    const isUnderWay = gesture.kind === 'swipe' && gesture.isUnderWay;
    for (const name of namesOf(gesture)) {
      const key = `${on} ${name}`;
      const count = (this.counts.get(key) ?? 0) + 1;
      const row = this.rows.find((r) => r.on === on && this.answers(r, name) && this.isOpen(r, thing, gesture, count));
      if (row || !isUnderWay) this.counts.set(key, count);
      if (!row) continue;
      if (!row.again) this.spent.add(row);
      if (row.done) this.done.add(row.done);
      if (row.find) this.done.add(row.find);
      return row;
    }
    return undefined;
  }

  /** A right gesture that comes too early: the names of its row, and the thing that has its turn first. */
  early(thing: Node, gesture: Gesture): { names: readonly string[]; first: Node | undefined } | undefined {
    const names = namesOf(gesture);
    const row = this.rows.find(
      (r) =>
        r.on === thing.key &&
        names.some((name) => this.answers(r, name)) &&
        this.waits(r) &&
        this.fits(r, thing, gesture),
    );
    return row && { names: stepsOf(row), first: this.firstBefore(row) };
  }

  private answers(row: R, name: string): boolean {
    return (row.do ?? 'tap') === name || (name === 'pull' && this.isLoose(row));
  }

  /** A cover comes off whichever way it is pulled, unless something else can be done by moving it. */
  private isLoose(row: R): boolean {
    if (!isSwipe(row) || row.also || !isCover(row)) return false;
    return this.rows.every(({ on, do: how = 'tap' }) => on !== row.on || how === row.do || TAPS.includes(how));
  }

  /** What should be carried to this thing, which was let go on it. */
  guestOf(thing: Node, at: Point): Node | undefined {
    const rows = this.rows.filter((row) => {
      if (row.do !== 'drop' || !row.onto || row.on === thing.key || this.isOver(row)) return false;
      const guest = this.find(row.onto) === thing ? this.find(row.on) : undefined;
      return guest?.activeInTree && hit.boxes(thing, guest, at) && this.fits(row, guest, { kind: 'drop', at });
    });
    const row = rows.find((one) => this.isDue(one)) ?? rows[0];
    return row && this.find(row.on);
  }

  /** Whether something can be done to it that is no secret: what is searched for is not found by looking round. */
  isPlain(thing: Node): boolean {
    const rows = this.rows.filter((row) => row.on === thing.key && !this.isOver(row));
    const next = rows.find((row) => this.isDue(row)) ?? rows[0];
    return next !== undefined && !next.find;
  }

  /** Whether it will still have to be carried somewhere. */
  isAwaited(thing: Node): boolean {
    return this.rows.some((row) => {
      const isDone = this.isOver(row) || stepsOf(row).some((name) => this.done.has(name));
      return row.on === thing.key && row.do === 'drop' && !row.again && !isDone;
    });
  }

  /** What this thing lies over, of all that it can be carried over; nothing is done yet. */
  over(thing: Node, at: Point): (R & Carried) | undefined {
    return this.rows.find(
      (row): row is R & Carried =>
        row.on === thing.key && row.do === 'over' && this.isOpen(row, thing, { kind: 'over', at }, 1),
    );
  }

  /** Its time has come, and is not over. */
  private isDue(row: R): boolean {
    return !this.isOver(row) && !this.waits(row);
  }

  /** A find happens once, whichever row brings it about. */
  private isOver(row: R): boolean {
    const { unless = [], find = '' } = row;
    return this.spent.has(row) || [find, ...unless].some((name) => this.done.has(name));
  }

  /** Its time is still to come. */
  private waits(row: R): boolean {
    if (this.isOver(row)) return false;
    return this.lackedBy(row).length > 0 || Boolean(row.seen?.some((name) => !this.find(name)?.active));
  }

  private lackedBy({ needs = [] }: R): readonly string[] {
    return needs.filter((name) => !this.done.has(name));
  }

  /** What can be done now so that a row has its time later: a step that it needs, or one that brings what is not seen yet. */
  private firstBefore(row: R, asked = new Set<R>()): Node | undefined {
    asked.add(row);
    const lacks = this.lackedBy(row);
    const hidden = [row.on, ...(row.seen ?? [])].filter((name) => !this.find(name)?.activeInTree);
    for (const one of this.rows) {
      const leads = stepsOf(one).some((name) => lacks.includes(name)) || hidden.some((name) => touches(one, name));
      if (!leads || asked.has(one) || this.isOver(one)) continue;
      // A tool from a list is none of the things in the picture; what it works on is.
      const place = 'onto' in one ? one.onto : undefined;
      const thing = [one.on, place]
        .flatMap((name) => (name && this.find(name)) || [])
        .find((node) => node.activeInTree);
      const first = thing && this.isDue(one) ? thing : this.firstBefore(one, asked);
      if (first) return first;
    }
    return undefined;
  }

  private isOpen(row: R, thing: Node, gesture: Gesture, count: number): boolean {
    return this.isDue(row) && (row.nth === undefined || row.nth === count) && this.fits(row, thing, gesture);
  }

  /** Far enough, and onto the right thing. */
  private fits(row: R, thing: Node, gesture: Gesture): boolean {
    if (gesture.kind === 'swipe' && isSwipe(row)) {
      const { way = SWIPE, do: along, also = along } = row;
      const ways = this.isLoose(row) ? (['pull'] as const) : [along, also];
      if (ways.some((direction) => wayAlong(gesture.by, direction) <= way)) return false;
    }
    if (!('onto' in row) || !row.onto) return true;
    const target = this.find(row.onto);
    const finger = gesture.kind === 'drop' ? gesture.at : thing.toWorld();
    // What is hidden takes nothing.
    return target?.activeInTree === true && (row.hit ?? hit.boxes)(thing, target, finger);
  }
}

/** What rows call a gesture, the closest name first: a long press is also a tap, a slanting swipe goes two ways, any is a pull. */
function namesOf(gesture: Gesture): NonNullable<Rule['do']>[] {
  if (gesture.kind === 'hold') return ['hold', 'tap'];
  if (gesture.kind === 'slid') return ['slide'];
  if (gesture.kind === 'turned') return ['turn'];
  if (gesture.kind !== 'swipe') return [gesture.kind];
  const { x, y } = gesture.by;
  const across: Direction = x > 0 ? 'right' : 'left';
  const along: Direction = y > 0 ? 'up' : 'down';
  return Math.abs(x) > Math.abs(y) ? [across, along, 'pull'] : [along, across, 'pull'];
}

/** Under which names other rows know this one, the closest first. */
function stepsOf({ find, id, partOf, done }: Row & { id?: string; partOf?: string }): readonly string[] {
  return [find, id, partOf, done].filter((name) => name !== undefined);
}

/** Whether the steps of a row do something with a thing. */
const touches = ({ runs = [] }: Row, thing: string): boolean =>
  runs.some(({ mentions = [] }) => mentions.some(({ kind, name }) => kind === 'node' && name === thing));

function wayAlong({ x, y }: Point, direction: Swiped['do']): number {
  if (direction === 'pull') return Math.max(Math.abs(x), Math.abs(y));
  if (direction === 'left' || direction === 'right') return direction === 'left' ? -x : x;
  return direction === 'down' ? -y : y;
}

const isSwipe = (row: Rule): row is Row & Swiped => row.do !== undefined && row.do in ALONG;

/** It is swiped away from what lies under it. */
const isCover = ({ on, runs = [] }: Row): boolean =>
  runs.some(({ mentions = [] }) => mentions.some((one) => one.kind === 'node' && one.isHidden && one.name === on));

function slideOf({ along = 'right', way = 100 }: Slid): { x?: number; y?: number } {
  if (along === 'left' || along === 'right') return { x: along === 'left' ? -way : way };
  return { y: along === 'down' ? -way : way };
}
