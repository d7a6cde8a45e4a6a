/** Plays the moves of a cut-out figure. Its node stands between the figure's feet. */
import type { FigureData } from '../art.ts';
import { Hold, type Picture } from '../assets/Assets.ts';
import type { Node } from '../scene/Node.ts';
import { Drawable } from './Drawable.ts';
import { heldBy, type PlacedSlot, poseOf } from './pose.ts';
import { Spot } from './Spot.ts';
import { addressOf } from './Sprite.ts';

export { poseOf };

/** A slot as it has to be drawn now, in the node's space; first in the list = at the back. */
export interface SlotPose {
  slot: string;
  picture: Picture | undefined;
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  /** 0 to 1. */
  alpha: number;
}

/** One slot as game code sees it. */
export interface Slot {
  /** 0 hides it, 1 shows it, whatever the moves say from then on. */
  alpha: number;
}

/** Place of an attached node relative to its slot. */
export interface Grip {
  x?: number;
  y?: number;
  angle?: number;
}

interface Turn {
  readonly move: string;
  readonly loop: boolean;
  readonly onComplete: (() => void) | undefined;
}

export class Skeleton extends Drawable {
  /** Speed of all moves; 0 holds the pose. */
  timeScale = 1;
  paused = false;
  /** The move at the start, looping; the figure's own first one when left out. */
  first = '';
  /** The place of the figure that stands on its node, 'lap' for who sits there; between its feet when left out. */
  by = '';
  /** Called at the end of every turn of a looping move. */
  onLoop: ((move: string) => void) | undefined;
  /** Settles when the source is ready to be drawn, or has turned out to be missing. */
  loading: Promise<void> = Promise.resolve();

  private _source = '';
  private _figure: FigureData | undefined;
  private alphas: Record<string, number> = {};
  private looks: Record<string, number> = {};
  readonly #hold = new Hold();
  #loads = false;
  /** Asked for while the figure was not there yet. */
  #asked: Turn | undefined;
  /** Asked for and not to be had; completes in the next tick. */
  #lacking: Turn | undefined;
  #turn: Turn | undefined;
  #queue: Turn[] = [];
  #time = 0;
  #ended = false;
  #placed: PlacedSlot[] | undefined;
  #poses: SlotPose[] | undefined;
  readonly #riders = new Map<Node, { slot: string; grip: Grip }>();

  /** 'folder/name' of a figure; loads as soon as the node is part of the game. */
  get source(): string {
    return this._source;
  }
  set source(value: string) {
    if (value === this._source) return;
    this._source = value;
    this._figure = undefined;
    this.#loads = false;
    this.load();
  }

  /** The figure shown; given directly, it needs no source. */
  get figure(): FigureData | undefined {
    return this._figure;
  }
  set figure(value: FigureData | undefined) {
    this._figure = value;
    this.settle();
  }

  /** Name of the move that shows. */
  get move(): string {
    return this.#turn?.move ?? '';
  }
  /** The present move goes on for ever. */
  get loops(): boolean {
    return this.#turn?.loop ?? false;
  }

  /** Every slot as it has to be drawn now. */
  get poses(): readonly SlotPose[] {
    if (this.#poses) return this.#poses;
    const assets = this.node?.stage?.assets;
    const { folder } = addressOf(this._source);
    this.#poses = this.placed.map(({ key, ...pose }) => ({
      ...pose,
      picture: key ? assets?.peek(folder, key) : undefined,
    }));
    return this.#poses;
  }

  /**
   * Starts a move from its beginning. It replaces the one before together with its callback. `onComplete` comes once,
   * at the end of a single play. A move that the figure lacks completes in the next tick while the figure goes on as it was.
   */
  play(move: string, loop = false, onComplete?: () => void): void {
    this.#queue = [];
    this.begin({ move, loop, onComplete });
  }

  /** Plays a move after the present one, or after the present turn of a looping one. */
  queue(move: string, loop = false, onComplete?: () => void): void {
    const turn = { move, loop, onComplete };
    if (this.#asked || (this.#turn && !this.#ended)) this.#queue.push(turn);
    else this.begin(turn);
  }

  /** Length of a move; 0 when the figure lacks it. */
  seconds(move: string): number {
    return this._figure?.moves[move]?.seconds ?? 0;
  }

  slot(name: string): Slot {
    const { alphas } = this;
    const known = this._figure?.slots.find((slot) => slot.name === name);
    if (this._figure && !known) this.complain(`no slot '${name}'`);
    const redraw = () => this.redraw();
    return {
      get alpha() {
        return alphas[name] ?? known?.alpha ?? 1;
      },
      set alpha(value: number) {
        if (alphas[name] === value) return;
        alphas[name] = value;
        redraw();
      },
    };
  }

  /** The look that a part shows, from 0. */
  lookOf(part: string): number {
    return this.looks[part] ?? 0;
  }

  /** Changes the look of a part; the next one when no number is given. The last one stays. */
  wear(part: string, look = this.lookOf(part) + 1): void {
    const count = this._figure?.looks?.[part];
    if (this._figure && !count) this.complain(`no part '${part}' that can change`);
    this.looks[part] = Math.min(look, (count ?? look + 1) - 1);
    this.redraw();
  }

  /** Fixes a node to a slot: it becomes a child of the figure and goes where the slot goes. */
  attach(node: Node, slot: string, grip: Grip = {}): void {
    if (this._figure && !this._figure.slots.some((one) => one.name === slot)) this.complain(`no slot '${slot}'`);
    if (node.parent !== this.node) node.setParent(this.node);
    this.#riders.set(node, { slot, grip });
    this.carry();
  }

  /** Leaves an attached node where it is. */
  release(node: Node): void {
    this.#riders.delete(node);
  }

  override onLoad(): void {
    this.load();
    if (!this.#loads) this.settle();
  }

  override onEnable(): void {
    this.run();
  }

  /** A hidden figure stands still and costs nothing. */
  override onDisable(): void {
    this.node.stage?.animated.delete(this);
  }

  override end(): void {
    super.end();
    this.#hold.take(undefined, '');
  }

  /** Called by the stage once a frame. */
  step(dt: number): void {
    const turn = this.#turn;
    const move = turn && this._figure?.moves[turn.move];
    if (!move || this.#ended) {
      this.node.stage?.animated.delete(this);
      return;
    }
    if (this.paused || this.timeScale <= 0) return;
    const time = this.#time + dt * this.timeScale;
    const over = time - move.seconds;
    const done = over >= -EPSILON;
    this.#ended = done && !turn.loop;
    if (!done) this.#time = time;
    else this.#time = turn.loop && move.seconds > 0 ? Math.max(over, 0) % move.seconds : move.seconds;
    if (move.bones || move.slots) this.redraw();
    if (done) this.finish(turn, Math.max(over, 0));
  }

  private load(): void {
    const assets = this.node?.stage?.assets;
    const source = this._source;
    if (!source || !assets || this.#loads) return;
    const { folder, name } = addressOf(source);
    if (this._figure) {
      this.#hold.take(assets, folder);
      return;
    }
    this.#loads = true;
    const isWanted = () => this._source === source && this.isValid;
    this.loading = assets.figure(folder, name, this.node.path, isWanted).then((figure) => {
      if (!isWanted()) return;
      this.#hold.take(assets, folder);
      this.#loads = false;
      this._figure = figure;
      this.missing = !figure;
      this.settle();
    });
  }

  /** The figure as it is when its node holds it by one of its places. */
  private held(figure: FigureData | undefined): FigureData | undefined {
    if (!figure || !this.by || figure.origin) return figure;
    const place = figure.places?.[this.by];
    if (!place) this.complain(`no place '${this.by}'`);
    return place ? heldBy(figure, place) : figure;
  }

  /** The figure is there, or will not come: what was asked for meanwhile begins. */
  private settle(): void {
    if (this.node) this._figure = this.held(this._figure);
    const figure = this._figure;
    const asked = this.#asked;
    this.#asked = undefined;
    if (figure && this.node && !this.node.width && !this.node.height) {
      this.node.setSize(figure.width, figure.height);
      this.node.anchorY = 0;
      if (figure.origin) {
        this.node.anchorX = 0.5 - figure.origin[0] / figure.width;
        this.node.anchorY = -figure.origin[1] / figure.height;
      }
    }
    if (figure) for (const child of this.node?.children ?? []) child.get(Spot)?.fit(figure);
    if (figure && !(this.#turn && figure.moves[this.#turn.move])) {
      if (this.first && !figure.moves[this.first]) this.complain(`no move '${this.first}'`);
      const move = figure.moves[this.first] ? this.first : figure.first;
      this.#turn = { move, loop: true, onComplete: undefined };
      this.#time = 0;
      this.#ended = false;
    }
    if (asked) this.begin(asked);
    this.redraw();
    this.run();
  }

  private begin(turn: Turn, time = 0): void {
    const figure = this._figure;
    this.#lacking = undefined;
    if (!figure && (this.#loads || !this.life.loaded)) this.#asked = turn;
    else if (figure?.moves[turn.move]) {
      this.#turn = turn;
      this.#time = time;
      this.#ended = false;
      this.redraw();
      this.run();
    } else {
      this.complain(`no move '${turn.move}'`);
      this.skip(turn);
    }
  }

  /** The figure goes on as it was, without the callback of what it does; the call completes in the next tick. */
  private skip(turn: Turn): void {
    if (this.#turn) this.#turn = { ...this.#turn, onComplete: undefined };
    this.#lacking = turn;
    this.node.after(0, () => {
      if (this.#lacking === turn && !turn.loop) this.finish(turn, 0);
    });
  }

  /** Tells of the end of a turn, then plays what is queued unless the callback has started something else. */
  private finish(turn: Turn, over: number): void {
    const next = this.#queue[0];
    if (turn.loop) this.onLoop?.(turn.move);
    else turn.onComplete?.();
    if (!next || this.#queue[0] !== next) return;
    this.#queue.shift();
    this.begin(next, over);
  }

  private run(): void {
    if (this.life.enabled && !this.#ended) this.node.stage?.animated.add(this);
  }

  private redraw(): void {
    this.#placed = undefined;
    this.#poses = undefined;
    this.changed();
    if (this.#riders.size) this.carry();
  }

  private get placed(): PlacedSlot[] {
    if (!this.#placed) {
      const { _figure: figure, alphas } = this;
      this.#placed = figure ? poseOf(figure, this.#turn?.move, this.#time, this.looks) : [];
      for (const slot of this.#placed) slot.alpha = alphas[slot.slot] ?? slot.alpha;
    }
    return this.#placed;
  }

  private carry(): void {
    for (const [node, { slot, grip }] of this.#riders) {
      if (node.parent !== this.node) {
        this.#riders.delete(node);
        continue;
      }
      const at = this.placed.find((one) => one.slot === slot) ?? { x: 0, y: 0, angle: 0 };
      const turn = (at.angle * Math.PI) / 180;
      const { x = 0, y = 0, angle = 0 } = grip;
      node.setPosition(at.x + x * Math.cos(turn) - y * Math.sin(turn), at.y + x * Math.sin(turn) + y * Math.cos(turn));
      node.angle = at.angle + angle;
    }
  }

  private complain(what: string): void {
    this.node?.stage?.missing(`${what} in figure '${this._source}', asked for by ${this.node.path}`);
  }
}

/** Sixtieths do not add up exactly; what is nearer than this counts as reached. */
const EPSILON = 1e-6;
