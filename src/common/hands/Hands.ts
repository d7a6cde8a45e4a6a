/** All touching of things in a scene: one finger owns one thing, every gesture that was accepted is finished. */
import { boxContains, clamp, distance, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { Audio } from '../../framework/services.ts';
import type { Phase } from '../level/Phase.ts';
import type { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';
import { type Lean, leans } from './leaning.ts';
import { isTug } from './tug.ts';

/** Way in design units within which a touch still counts as a tap, on both axes. */
export const TAP_ROOM = 10;
/** Seconds of a long press, where nothing else is said. */
export const LONG_PRESS = 0.6;
/** Smallest side of what a finger can hit. */
const FINGER = 66;
const RETURN = 0.1;
/** Seconds within which a second tap makes a double one. */
const DOUBLE = 1;
/** Degrees by which a thing may lean and still stand straight. */
const STRAIGHT = 8;

/** Degrees by which a thing gives way when it is turned the wrong way. */
const GIVE = 25;

/** How a thing shows that it can be carried. */
export const LIFTED: Lean = { y: 1 };

export type Direction = 'left' | 'right' | 'up' | 'down';

/** What a player did with a thing. */
export type Gesture =
  | { kind: 'tap'; at: Point /** The thing was pulled at, and the picture did not come along. */; isTug?: boolean }
  | { kind: 'hold'; at: Point }
  | { kind: 'swipe'; by: Point /** The finger is still on its way: nothing is refused yet. */; isUnderWay?: boolean }
  | { kind: 'slid' }
  | { kind: 'double'; at: Point }
  | { kind: 'turned' }
  | { kind: 'over'; at: Point }
  | { kind: 'drop'; at: Point };

export interface Grip {
  /** Follows the finger; otherwise the thing stays where it is. */
  drag?: boolean;
  /** Whether it cannot be taken up now. */
  isLocked?: () => boolean;
  /** At its edges the picture does not come along with what is carried. */
  steady?: boolean;
  /** Moves along one axis only, from its home by this way, and is done at its end. */
  slide?: { x?: number; y?: number };
  /** Turns around its place with the finger, and is done at so many degrees; counter-clockwise is positive. At 0 it stands straight, whichever way it came. */
  turn?: number;
  /** A press of so many seconds is told while the finger still rests on the thing. */
  hold?: number;
  /** Swipes this long or longer are told while the finger moves, until one is answered; 0 = none. */
  swipe?: number;
  /** Strokes of one touch add up, each way by itself: what goes back takes nothing away. */
  sums?: boolean;
  /** What is swiped comes along with the finger; the picture stays. */
  follows?: boolean;
  /** Where a refused thing goes: home in `seconds`, or it stays where it was let go. */
  back?: number | 'stays';
  /** Design units a second on the way home, in place of those seconds; it cannot be taken up meanwhile. */
  speed?: number;
  /** Nor can anything else. */
  alone?: boolean;
}

interface Held {
  thing: Node;
  grip: Grip;
  touch: number;
  home: Point;
  /** Where on the screen it was touched. */
  from: Point;
  /** Depths of the thing and of what it is part of, before it was lifted above everything. */
  order: readonly (readonly [node: Node, z: number])[];
  slid: boolean;
  /** It has left its place with the finger. */
  isLifted?: boolean;
  /** The finger has moved too far for a tap. */
  hasMoved?: boolean;
  /** Another finger was down, too: who zooms pulls at nothing. */
  hasCompany?: boolean;
  /** Its long press has been told. */
  isPressed?: boolean;
  /** This stroke has done something. */
  isAnswered?: boolean;
  /** How far the finger has gone to the right, left, up and down. */
  ways: [right: number, left: number, up: number, down: number];
}

export interface HandsOptions {
  phase: Phase;
  /** The picture's zoom: it follows a dragged thing, and taps of things are no taps on the picture. */
  zoom?: doubleFingerScaleCtl | undefined;
  /** Told of every gesture; returns whether the thing may stay where it is. */
  onGesture: (thing: Node, gesture: Gesture) => boolean;
  /** The finger has gone a way that does nothing. */
  onStray?: ((thing: Node) => void) | undefined;
  onTake?: ((thing: Node) => void) | undefined;
  /** Told where the finger is while it carries a thing; nowhere once it has let go. */
  onCarry?: ((thing: Node, finger?: Point) => void) | undefined;
  /** Told where the finger is while it turns a thing. */
  onTurn?: ((thing: Node, finger: Point) => void) | undefined;
}

export class Hands {
  private held: Held | undefined;
  private lastTap: { thing: Node; time: number } | undefined;
  private readonly bound = new Map<Node, { grip: Grip; free: () => void }>();
  /** The tick in which a finger last left a thing: that is no tap on the picture behind. */
  private leftIn = -1;

  constructor(private readonly options: HandsOptions) {}

  /** Makes a thing touchable. Draggable things keep their touches from the picture. */
  bind(thing: Node, grip: Grip = {}): void {
    this.release(thing);
    thing.blocksTouch = isMovable(grip);
    thing.leastTouch = Math.max(thing.leastTouch, FINGER);
    if (grip.drag) leans(thing, () => LIFTED);
    const start = (event: TouchEvent) => this.take(thing, grip, event);
    const move = (event: TouchEvent) => this.move(event);
    const end = (event: TouchEvent) => {
      this.leftIn = thing.stage?.frame ?? -1;
      this.letGo(event);
    };
    thing.on('start', start);
    thing.on('move', move);
    thing.on('end', end);
    thing.on('cancel', end);
    const free = () => {
      thing.off('start', start);
      thing.off('move', move);
      thing.off('end', end);
      thing.off('cancel', end);
    };
    this.bound.set(thing, { grip, free });
  }

  /** A used-up thing lets touches through to what lies behind it, but for the one that is still on it. */
  release(thing: Node): void {
    const isHeld = this.held?.thing === thing;
    if (isHeld) this.held = undefined;
    this.bound.get(thing)?.free();
    this.bound.delete(thing);
    leans(thing, () => undefined);
    const open = () => {
      for (const kind of ['end', 'cancel'] as const) thing.off(kind, open);
      if (!this.bound.has(thing)) thing.blocksTouch = false;
    };
    if (isHeld) for (const kind of ['end', 'cancel'] as const) thing.on(kind, open);
    else open();
  }

  releaseAll(): void {
    for (const thing of [...this.bound.keys()]) this.release(thing);
  }

  /** Whether a finger could take it up. */
  canTake(thing: Node): boolean {
    const grip = this.bound.get(thing)?.grip;
    return grip !== undefined && !grip.isLocked?.() && !isGoingHome(thing);
  }

  /**
   * `host` was let go on `guest`, which should be carried there: it is let go on the host now, as if that had never left
   * its place. Returns whether the host needs not go home.
   */
  bring(guest: Node, host: Node, finger: Point): boolean {
    const [dropped, from] = [host.position, host.toWorld()];
    if (this.bound.get(host)?.grip.back !== 'stays') host.setPosition(placeOf(host).x, placeOf(host).y);
    const { x, y } = host.toWorld();
    const by = (at: Point) => ({ x: at.x + x - from.x, y: at.y + y - from.y });
    const before = guest.position;
    const there = guest.parent?.toLocal(by(guest.toWorld())) ?? before;
    guest.data.home = placeOf(guest);
    guest.setPosition(there.x, there.y);
    if (!this.options.onGesture(guest, { kind: 'drop', at: by(finger) })) guest.setPosition(before.x, before.y);
    // Its own steps may have taken it elsewhere.
    if (!host.active || host.tweens.length) return true;
    host.setPosition(dropped.x, dropped.y);
    return false;
  }

  /** What is in hand has done something: one stroke does no more than that. */
  answer(): void {
    if (this.held) this.held.isAnswered = true;
  }

  /** The thing in hand. */
  get holding(): Node | undefined {
    return this.held?.thing;
  }

  /** Whether the finger that was lifted in this tick was on a thing, also on one that did not answer. */
  tookTap(tick: number | undefined): boolean {
    return this.leftIn === tick;
  }

  private take(thing: Node, grip: Grip, event: TouchEvent): void {
    if (this.held || !this.options.phase.isOpen || isGoingHome(thing) || grip.isLocked?.()) return;
    const home = placeOf(thing);
    thing.data.home = home;
    thing.stopTweens();
    const held: Held = {
      thing,
      grip,
      touch: event.id,
      home,
      from: thing.toWorld(),
      order: lineOf(thing),
      slid: false,
      ways: [0, 0, 0, 0],
    };
    this.held = held;
    if (grip.hold) thing.after(grip.hold, () => this.press(held, event.location));
    if (grip.drag) for (const [node] of this.held.order) node.zIndex = 999;
    this.options.onTake?.(thing);
  }

  private press(held: Held, at: Point): void {
    if (this.held !== held || held.hasMoved || !this.options.phase.isOpen) return;
    held.isPressed = true;
    this.options.onGesture(held.thing, { kind: 'hold', at });
  }

  private move(event: TouchEvent): void {
    const { held } = this;
    if (!held || held.touch !== event.id || held.slid) return;
    held.hasMoved ||= isAway(event);
    held.hasCompany ||= (event.target.stage?.touch.touches.length ?? 0) > 1;
    held.ways = held.ways.map(
      (way, i) => way + Math.max([event.dx, -event.dx, event.dy, -event.dy][i] ?? 0, 0),
    ) as Held['ways'];
    const { thing, grip, home } = held;
    const scaled = scaleAbove(thing);
    const dx = event.dx / scaled.x;
    const dy = event.dy / scaled.y;
    if (grip.slide) {
      const { x = 0, y = 0 } = grip.slide;
      if (x) thing.x = clamp(thing.x + dx, Math.min(home.x, home.x + x), Math.max(home.x, home.x + x));
      if (y) thing.y = clamp(thing.y + dy, Math.min(home.y, home.y + y), Math.max(home.y, home.y + y));
      const done = (!x || Math.abs(thing.x - home.x - x) < 0.01) && (!y || Math.abs(thing.y - home.y - y) < 0.01);
      if (!done) return;
      held.slid = true;
      this.options.onGesture(thing, { kind: 'slid' });
    } else if (grip.turn !== undefined) this.turn(held, event);
    else if (grip.drag || grip.follows) {
      this.lift(held, event);
      thing.setPosition(thing.x + dx, thing.y + dy);
      if (grip.drag && !grip.steady) this.options.zoom?.mapFollowMove({ x: event.dx, y: event.dy }, thing);
      if (grip.drag && this.options.phase.isOpen) this.options.onCarry?.(thing, event.location);
    }
    const swipe = !held.isAnswered && this.options.phase.isOpen && swipeOf(held, event);
    if (swipe) this.options.onGesture(thing, { ...swipe, isUnderWay: true });
  }

  /** A thing is heard when it is taken along, not when it is only tapped. */
  private lift(held: Held, event: TouchEvent): void {
    if (held.isLifted || !isAway(event)) return;
    held.isLifted = true;
    Audio.playEffect('pick');
  }

  private turn(held: Held, event: TouchEvent): void {
    const { thing, grip } = held;
    const centre = thing.toWorld();
    const angleOf = (x: number, y: number) => (Math.atan2(y - centre.y, x - centre.x) * 180) / Math.PI;
    const step = angleOf(event.x, event.y) - angleOf(event.x - event.dx, event.y - event.dy);
    // Across the half turn the angle jumps by a whole one.
    const { turn = 0 } = grip;
    thing.data.startAngle ??= thing.angle;
    const start = Number(thing.data.startAngle);
    const angle = thing.angle + ((step + 540) % 360) - 180;
    // The wrong way it gives a little, and nothing has to be unwound.
    if (turn < 0) thing.angle = Math.min(angle, start + GIVE);
    else thing.angle = turn > 0 ? Math.max(angle, start - GIVE) : angle;
    this.options.onTurn?.(thing, event.location);
    const lean = Math.abs((((thing.angle % 360) + 540) % 360) - 180);
    if (turn === 0 ? lean > STRAIGHT : turn < 0 ? thing.angle > turn : thing.angle < turn) return;
    held.slid = true;
    this.options.onGesture(thing, { kind: 'turned' });
  }

  /** Release and interruption are settled alike. */
  private letGo(event: TouchEvent): void {
    const { held } = this;
    if (!held || held.touch !== event.id) return;
    this.held = undefined;
    const { thing, grip } = held;
    if (!thing.isValid) return;
    this.options.zoom?.stopMapFollowMove(thing);
    if (grip.drag) this.options.onCarry?.(thing);
    if (grip.drag) for (const [node, z] of held.order) node.zIndex = z;
    if (held.slid) {
      if (held.isAnswered) this.release(thing);
      else this.putBack(held);
      return;
    }
    const gestures = this.gesturesOf(held, event);
    const stays = gestures.some((gesture) => this.options.onGesture(thing, gesture));
    if (!gestures.length && isAway(event) && !held.isAnswered && !held.hasCompany) this.options.onStray?.(thing);
    if (!stays && (grip.drag || grip.slide || grip.follows)) this.sendHome(held);
  }

  private gesturesOf(held: Held, event: TouchEvent): Gesture[] {
    const { grip, thing, isPressed, isAnswered } = held;
    if (!isAway(event)) {
      if (isPressed) return [];
      const seconds = (event.target.stage?.time ?? 0) - event.touch.startTime;
      const tap: Gesture = { kind: seconds >= (grip.hold ?? LONG_PRESS) ? 'hold' : 'tap', at: event.location };
      return seconds < DOUBLE && this.isSecondTap(thing) ? [tap, { kind: 'double', at: event.location }] : [tap];
    }
    if (!isMovable(grip)) {
      const { x, y } = thing.toWorld();
      const isPulled = !isPressed && !held.hasCompany && isTug({ x: x - held.from.x, y: y - held.from.y }, event);
      return isPulled ? [{ kind: 'tap', at: { x: event.startX, y: event.startY }, isTug: true }] : [];
    }
    const gestures: Gesture[] = [];
    const swipe = !isAnswered && swipeOf(held, event);
    if (swipe) gestures.push(swipe);
    if (grip.drag) gestures.push({ kind: 'drop', at: event.location });
    return gestures;
  }

  private isSecondTap(thing: Node): boolean {
    const time = thing.stage?.time ?? 0;
    const { lastTap } = this;
    const isSecond = lastTap?.thing === thing && time - lastTap.time < DOUBLE;
    this.lastTap = isSecond ? undefined : { thing, time };
    return isSecond;
  }

  private isInReach(thing: Node): boolean {
    const window = this.options.zoom?.node ?? thing.stage?.root;
    return !window || boxContains(window.worldBox(), thing.toWorld());
  }

  /** What was pushed or turned before its time can be done again. */
  private putBack({ thing, grip, home }: Held): void {
    const start = grip.turn === undefined ? { x: home.x, y: home.y } : { angle: Number(thing.data.startAngle) };
    thing.tween().to(RETURN, start, { ease: 'quadOut' }).start();
  }

  private sendHome({ thing, grip, home, isLifted }: Held): void {
    const { speed, alone, back = RETURN } = grip;
    // Beyond the picture's edge nobody could take it up again; what slides stays on its way.
    if (back === 'stays' && (grip.slide || this.isInReach(thing))) return;
    if (isLifted) Audio.playEffect('goback');
    const release = alone ? this.options.phase.hold() : () => {};
    const seconds = speed ? distance(thing, home) / speed : back === 'stays' ? RETURN : back;
    if (speed) thing.data.homeAt = (thing.stage?.time ?? 0) + seconds;
    thing.tween().to(seconds, { x: home.x, y: home.y }, { ease: 'quadOut' }).call(release).start();
  }
}

/** It takes more than taps, and keeps its touches from the picture. */
const isMovable = ({ drag, slide, swipe, turn }: Grip): boolean =>
  Boolean(drag || slide || swipe || turn !== undefined);

/** A refused thing is on a way on which it cannot be taken up. */
export const isGoingHome = ({ data, stage }: Node): boolean => Number(data.homeAt ?? 0) > (stage?.time ?? 0);

/** Where it lies when no hand has taken it elsewhere. */
const placeOf = ({ data, position }: Node): Point => (data.home as Point | undefined) ?? position;

/** A thing and what it is part of, up to the picture. */
function lineOf(thing: Node): (readonly [Node, number])[] {
  const line: (readonly [Node, number])[] = [];
  for (let at: Node | undefined = thing; at?.parent && !at.parent.clip && at.key !== 'game'; at = at.parent)
    line.push([at, at.zIndex]);
  return line;
}

/** Further from its first place than a tap may go. */
const isAway = ({ x, y, startX, startY }: TouchEvent): boolean =>
  Math.max(Math.abs(x - startX), Math.abs(y - startY)) > TAP_ROOM;

/** The way from the finger's first place, or all its strokes along the longer of both ways, when it is long enough. */
function swipeOf({ grip, ways }: Held, event: TouchEvent): (Gesture & { kind: 'swipe' }) | undefined {
  const { swipe, sums } = grip;
  const [right, left, up, down] = ways;
  const longer = (there: number, back: number) => (there > back ? there : -back);
  const by = sums
    ? { x: longer(right, left), y: longer(up, down) }
    : { x: event.x - event.startX, y: event.y - event.startY };
  return swipe && Math.max(Math.abs(by.x), Math.abs(by.y)) >= swipe ? { kind: 'swipe', by } : undefined;
}

function scaleAbove(thing: Node): Point {
  const m = thing.parent?.worldMatrix();
  if (!m) return { x: 1, y: 1 };
  return { x: Math.hypot(m.a, m.b) || 1, y: Math.hypot(m.c, m.d) || 1 };
}
