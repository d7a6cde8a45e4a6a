/** Plays the game by node names through real touches, as a player would: what cannot be seen or reached cannot be tapped. */
import { type DragOptions, LevelEvent, type Move, type TapOptions } from '../common/contract.ts';
import type { Point } from '../engine/core/geometry.ts';
import { isWithin } from '../engine/input/touch.ts';
import { Label } from '../engine/parts/Label.ts';
import type { Node } from '../engine/scene/Node.ts';
import type { Stage } from '../engine/scene/Stage.ts';
import type { GameChannel } from '../framework/constant/GameEvents.ts';

const TICK = 1 / 60;

/** What the driver needs of a running game. */
export interface Playable {
  stage: Stage;
  channel: GameChannel;
}

/** One tick of the game and everything that hangs on it; promises settle before it resolves. */
export type Ticker = (dt: number) => Promise<void>;

/** A node as a player sees it. */
export interface Seen {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Active with all above it. */
  visible: boolean;
  /** 0 to 255, with all above it. */
  opacity: number;
  text: string;
}

export class Driver {
  private readonly heard: { name: string; args: unknown[] }[] = [];
  private finger = 1;
  /** Told what a finger is about to touch, and where. */
  onTouch: (node: Node, place: Point) => void = () => {};

  constructor(
    readonly game: Playable,
    private readonly ticker: Ticker,
  ) {
    const { channel } = game;
    const emit = channel.emit.bind(channel);
    channel.emit = (name, ...args) => {
      this.heard.push({ name, args });
      emit(name, ...args);
    };
  }

  /** Lets game time pass. */
  async run(seconds: number): Promise<void> {
    for (let left = Math.max(Math.round(seconds / TICK), 1); left > 0; left--) await this.ticker(TICK);
  }

  /** Waits until something holds, at most so many seconds. */
  async until(holds: () => boolean, seconds = 20, what = 'what the test waits for'): Promise<void> {
    for (let left = Math.round(seconds / TICK); left > 0; left--) {
      if (holds()) return;
      await this.ticker(TICK);
    }
    if (!holds()) throw new Error(`${what} did not come within ${seconds} s`);
  }

  /** Events of the string channel so far: by their own name, or 'won', 'lost', … of the level events. */
  events(name: keyof typeof LevelEvent | (string & {})): unknown[][] {
    const wanted = name in LevelEvent ? LevelEvent[name as keyof typeof LevelEvent] : name;
    return this.heard.filter((event) => event.name === wanted).map((event) => event.args);
  }

  /** The node of that name or path: one that can be seen before others, the one drawn last of several. */
  node(path: string): Node | undefined {
    const names = path.split('/');
    const last = names.pop();
    let best: Node | undefined;
    this.game.stage.root.walk((node) => {
      if ((node.key !== last && node.name !== last) || !liesUnder(node, names)) return;
      if (!best || node.activeInTree || !best.activeInTree) best = node;
    });
    return best;
  }

  find(path: string): Seen | undefined {
    const node = this.node(path);
    if (!node) return undefined;
    const box = node.worldBox();
    let opacity = 255;
    for (let at: Node | undefined = node; at; at = at.parent) opacity = (opacity * at.opacity) / 255;
    return {
      x: box.x + box.width / 2,
      y: box.y + box.height / 2,
      width: box.width,
      height: box.height,
      visible: node.activeInTree,
      opacity: Math.round(opacity),
      text: node.getBelow(Label)?.text ?? '',
    };
  }

  async tap(path: string, { at, hold = 0.05, times = 1 }: TapOptions = {}): Promise<void> {
    for (let i = 0; i < times; i++) {
      await this.stroke([this.aim(path, at)], hold);
    }
  }

  async drag(from: string, to: string, { grip, at, seconds = 0.3 }: DragOptions = {}): Promise<void> {
    const start = this.aim(from, grip);
    await this.stroke([start, this.placeOf(to, at)], seconds);
  }

  async swipe(on: string, by: readonly [number, number], seconds = 0.15): Promise<void> {
    const start = this.aim(on);
    await this.stroke([start, { x: start.x + by[0], y: start.y + by[1] }], seconds);
  }

  /** Two fingers move apart (or together) around the middle of a node. */
  async pinch(on: string, scale: number): Promise<void> {
    await this.spread(this.reach(on), scale);
  }

  /** The same around any place of the screen. */
  async spread(middle: Point, scale: number): Promise<void> {
    const { touch } = this.game.stage;
    const ids = [this.finger++, this.finger++] as const;
    const put = (phase: 'start' | 'move' | 'end', way: number) => {
      touch.push({ id: ids[0], phase, x: middle.x - way, y: middle.y });
      touch.push({ id: ids[1], phase, x: middle.x + way, y: middle.y });
    };
    put('start', 60);
    await this.ticker(TICK);
    for (let step = 1; step <= 10; step++) {
      put('move', 60 + (60 * (scale - 1) * step) / 10);
      await this.ticker(TICK);
    }
    put('end', 60 * scale);
    await this.ticker(TICK);
  }

  /** Plays moves one after the other. A move that cannot be made ends it, with the move's number and name. */
  async play(moves: readonly Move[], level: () => Node | undefined = () => undefined): Promise<void> {
    for (const [i, move] of moves.entries())
      await this.move(move, level).catch((error: unknown) => {
        throw new Error(`move ${i + 1}, ${nameOfMove(move)}: ${reasonOf(error)}`, { cause: error });
      });
  }

  async move(move: Move, level: () => Node | undefined = () => undefined): Promise<void> {
    if (move.do === 'tap') await this.tap(move.on, move);
    else if (move.do === 'drag') await this.drag(move.on, move.to, move);
    else if (move.do === 'swipe') await this.swipe(move.on, move.by, move.seconds);
    else if (move.do === 'pinch') await this.pinch(move.on, move.scale);
    else if (move.do === 'wait') await this.run(move.seconds);
    else if (move.do === 'path') {
      const node = this.existing(move.on);
      await this.stroke(
        move.through.map(([x, y]) => node.toWorld(x, y)),
        move.seconds ?? 0.5,
      );
    } else {
      const root = level();
      if (root) await this.play(move.moves(root), level);
    }
  }

  /** One finger down, through all points, and up. */
  async stroke(points: readonly Point[], seconds: number): Promise<void> {
    const { touch } = this.game.stage;
    const id = this.finger++;
    const first = points[0];
    if (!first) return;
    for (const point of points) if (!this.isOnScreen(point)) throw new Error('no finger gets beyond the screen');
    touch.push({ id, phase: 'start', ...first });
    await this.ticker(TICK);
    const steps = Math.max(Math.round(seconds / TICK) - 1, 1);
    for (let step = 1; step <= steps; step++) {
      if (points.length > 1) touch.push({ id, phase: 'move', ...along(points, step / steps) });
      await this.ticker(TICK);
    }
    touch.push({ id, phase: 'end', ...(points.at(-1) ?? first) });
    await this.ticker(TICK);
  }

  /** A place in a node's own space, or its middle, as the stage sees it. */
  placeOf(path: string, at?: readonly [number, number]): Point {
    const node = this.existing(path);
    if (at) return node.toWorld(at[0], at[1]);
    const { x, y, width, height } = node.box;
    return node.toWorld(x + width / 2, y + height / 2);
  }

  /** The same, where a finger can touch it; throws when a player could not. */
  reach(path: string, at?: readonly [number, number]): Point {
    const node = this.existing(path);
    if (!node.activeInTree) throw new Error(`${path} is hidden`);
    const place = this.placeOf(path, at);
    if (!this.isOnScreen(place)) throw new Error(`${path} is off the screen`);
    for (const top of this.game.stage.touch.nodesAt(place)) {
      // A level's scene hears every tap, and answers those that nobody is meant by.
      if (top.key === 'game' && top !== node) break;
      if (isWithin(top, node) || isWithin(node, top)) return place;
      if (top.swallow) throw new Error(`${path} is covered by ${top.path}`);
    }
    throw new Error(`${path} does not take touches`);
  }

  private aim(path: string, at?: readonly [number, number]): Point {
    const place = this.reach(path, at);
    this.onTouch(this.existing(path), place);
    return place;
  }

  private isOnScreen({ x, y }: Point): boolean {
    const { width, height } = this.game.stage;
    return Math.abs(x) <= width / 2 && Math.abs(y) <= height / 2;
  }

  private existing(path: string): Node {
    const node = this.node(path);
    if (!node) throw new Error(`there is no '${path}'`);
    return node;
  }
}

/** 'tap bowl', 'drag cup → table', 'wait'. */
export const nameOfMove = (move: Move): string =>
  [move.do, 'on' in move && move.on, move.do === 'drag' && `→ ${move.to}`].filter(Boolean).join(' ');

export const reasonOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** The point at a share of the way through all points, each leg taking the same time. */
function along(points: readonly Point[], share: number): Point {
  const at = share * (points.length - 1);
  const from = points[Math.min(Math.floor(at), points.length - 2)] as Point;
  const to = points[Math.min(Math.floor(at) + 1, points.length - 1)] as Point;
  const part = at - Math.min(Math.floor(at), points.length - 2);
  return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
}

function liesUnder(node: Node, names: readonly string[]): boolean {
  let at = node.parent;
  for (const name of [...names].reverse()) {
    while (at && at.key !== name && at.name !== name) at = at.parent;
    if (!at) return false;
    at = at.parent;
  }
  return true;
}
