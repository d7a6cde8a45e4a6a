/** The things of an open scene that a player can touch, and the one place where a gesture becomes a row. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import { isMarked, ringAround } from '../telling/accents.ts';
import { isNear } from '../telling/CloseUp.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';
import { type Gesture, type Grip, Hands, type HandsOptions } from './Hands.ts';
import { leanOf } from './leaning.ts';
import { type Carried, type Rule, Rules } from './Rules.ts';

export interface ReachOptions<R extends Rule = Rule> extends Pick<HandsOptions, 'onTake' | 'onTurn'> {
  rows: readonly R[];
  /** Holds for things whose rows say nothing else. */
  grip?: Grip;
  /** Whether a row that does not say so itself uses its thing up; finds do, unless something was carried there. */
  spends?: (row: R) => boolean;
  /** The picture stays as it is while things are carried: they come from beside it. */
  steady?: boolean;
  /** A thing that cannot act yet stays as it is. */
  isStuck?: (thing: Node) => boolean;
  onRow: (thing: Node, row: R) => void;
  /** No row fits. */
  onMiss?: (thing: Node, gesture: Gesture) => void;
  /** Every gesture has been settled. */
  onSettled?: (thing: Node, stays: boolean) => void;
}

/** Seconds until what is carried over something is heard again. */
const OVER = 1.5;

export class Reach<R extends Rule = Rule> {
  readonly rules: Rules<R>;
  readonly hands: Hands;
  /** What is in the hand has been told once that it comes too early. */
  private wasEarly = false;
  /** What the thing in hand is over, and until when that is quiet. */
  private over: { row: R & Carried; until: number } | undefined;

  constructor(
    private readonly level: SceneLevel,
    private readonly options: ReachOptions<R>,
  ) {
    this.rules = new Rules(options.rows, (name) => level.find(name));
    this.hands = new Hands({
      phase: level.phase,
      zoom: options.steady ? undefined : level.dict.imgParentNode?.get(doubleFingerScaleCtl),
      onStray: (thing) => {
        if (leanOf(thing) || this.rules.isPlain(thing)) level.showWay(thing);
      },
      onTake: (thing) => {
        this.wasEarly = false;
        options.onTake?.(thing);
      },
      onCarry: (thing, finger) => this.carry(thing, finger),
      onTurn: options.onTurn,
      onGesture: (thing, gesture) => this.settle(thing, gesture),
    });
  }

  /** From now on the things answer. */
  open(): void {
    this.rules.arm(this.hands, (text) => this.level.report(text), this.options.grip);
  }

  close(): void {
    this.hands.releaseAll();
  }

  /** A tool that is no part of the scene is let go there; tells whether that did something. */
  use(tool: string, piece: Node, finger: Point): boolean {
    const row = this.rules.take(piece, { kind: 'drop', at: finger }, tool);
    if (row) this.options.onRow(piece, row);
    return row !== undefined;
  }

  /** Returns whether the thing stays where it was let go. */
  private settle(thing: Node, gesture: Gesture): boolean {
    const { isStuck, onRow, onMiss, onSettled } = this.options;
    if (isStuck?.(thing)) return true;
    if (gesture.kind === 'tap' && gesture.isTug && (this.level.isButton(thing) || !this.rules.isPlain(thing))) {
      this.level.answerTug(gesture.at);
      return false;
    }
    const row = this.level.phase.isOver ? undefined : this.rules.take(thing, gesture);
    if (row) this.hands.answer();
    else if (gesture.kind === 'swipe' && gesture.isUnderWay) return false;
    const isEarly = !row && this.isEarly(thing, gesture);
    const guest = gesture.kind === 'drop' && !row && !isEarly && this.guestOf(thing, gesture.at);
    if (guest) {
      const stays = this.hands.bring(guest, thing, gesture.at);
      onSettled?.(thing, stays);
      return stays;
    }
    const isSpent = row !== undefined && this.isSpent(row, thing);
    if (isSpent) this.hands.release(thing);
    if (typeof row?.uses === 'object') this.useUp(row.uses);
    if (row) onRow(thing, row);
    else if (!isEarly) {
      if (gesture.kind === 'swipe') this.level.showWay(thing);
      onMiss?.(thing, gesture);
    }
    // Words may be all that a tap brings, where a hand could do more.
    if (row?.again && gesture.kind === 'tap' && leanOf(thing)) this.level.showWay(thing);
    // The mark of a find in a close-up lies in the picture behind it, unless the thing has one of its own.
    if (row?.find && isNear(thing) && !isMarked(thing)) ringAround(thing);
    const stays = isSpent || !thing.active;
    onSettled?.(thing, stays);
    return stays;
  }

  /** A right gesture is never met with silence: what has to come first answers it. */
  private isEarly(thing: Node, gesture: Gesture): boolean {
    const early = this.level.phase.isOver ? undefined : this.rules.early(thing, gesture);
    if (early && !this.wasEarly) this.level.urge(early.first, early.names);
    this.wasEarly ||= early !== undefined;
    return early !== undefined;
  }

  /** B onto A is A onto B, where nothing else is said about that. */
  private guestOf(thing: Node, at: Point): Node | undefined {
    const { level, hands, rules } = this;
    const guest = level.phase.isOver ? undefined : rules.guestOf(thing, at);
    if (!guest || !hands.canTake(guest) || this.options.isStuck?.(guest)) return undefined;
    return level.firstLine(`${thing.key}@${guest.key}`) ? undefined : guest;
  }

  /** What a thing is carried over answers at once, and again after a while. */
  private carry(thing: Node, finger?: Point): void {
    const row = finger && this.rules.over(thing, finger);
    if (row !== this.over?.row) {
      this.level.run(this.over?.row.away ?? []);
      this.over = row && { row, until: 0 };
    }
    const time = this.level.node.stage?.time ?? 0;
    if (!row || !finger || !this.over || time < this.over.until) return;
    this.over.until = time + OVER;
    this.rules.take(thing, { kind: 'over', at: finger });
    this.options.onRow(thing, row);
  }

  private useUp(names: readonly string[]): void {
    for (const name of names) {
      const thing = this.level.find(name);
      if (thing) this.hands.release(thing);
    }
  }

  private isSpent(row: R, thing: Node): boolean {
    const { spends = ({ find }: R) => find !== undefined } = this.options;
    return Boolean(row.uses ?? (!row.again && row.do !== 'drop' && spends(row) && !this.rules.isAwaited(thing)));
  }
}
