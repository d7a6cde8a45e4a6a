/** A node: a named place in the scene graph that carries components and children. y points up, angles run counter-clockwise. */
import { boxAround, cornersOf, type Point, type Rect } from '../core/geometry.ts';
import type { ListenOptions, TouchHandler, TouchKind } from '../input/touch.ts';
import { Listeners } from '../input/touch.ts';
import type { Component, ComponentClass, Props } from './Component.ts';
import { Change, Placed } from './Placed.ts';
import type { Stage } from './Stage.ts';
import { Tween } from './Tween.ts';

export { Change };

/** Arranges the children of a node before the frame is drawn, when something made it stale. */
export interface Arranger {
  stale: boolean;
  arrange(): void;
}

/** An outline in node space outside of which nothing below the node shows or takes touches. */
export interface Clip {
  contains(point: Point): boolean;
}

/** A one-shot timer of a node. */
export interface Timer {
  left: number;
  born: number;
  run: () => void;
}

let lastId = 0;

/** Free values that game code keeps on a node. */
export interface NodeData {
  [key: string]: unknown;
}

export class Node extends Placed {
  readonly id = ++lastId;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  readonly data: NodeData = {};
  readonly tweens: Tween<object>[] = [];
  readonly timers: Timer[] = [];
  /** Corner points in node space that replace the rectangle in hit tests. */
  touchArea: readonly Point[] | undefined;
  /** The rectangle takes touches as if it were at least this wide and high. */
  leastTouch = 0;
  /** Belongs to the inside of something, and has no name in the scene. */
  isInner = false;
  private _standsStill = false;
  /** Whether a touch taken here stays away from the nodes behind; read after the start handlers ran. */
  swallow = true;
  /** Limits drawing and touching of this node's children; set by a mask. */
  clip: Clip | undefined;
  /** The layout that places this node's children. */
  arranger: Arranger | undefined;
  /** The component that paints this node. */
  drawn: Component | undefined;
  /** Changes that the view has not taken over yet. */
  changes = 0;
  readonly listeners = new Listeners();

  private _name: string;
  private _parent: Node | undefined;
  private _stage: Stage | undefined;
  private _valid = true;
  private _active = true;
  private _zIndex = 0;
  private _blocksTouch = false;

  constructor(name = '') {
    super();
    this._name = name;
  }

  // --- names and family -----------------------------------------------------------------------

  get name(): string {
    return this._name;
  }
  set name(value: string) {
    this._name = value;
  }

  /** The name by which game code finds the node: what follows "=" in 'asset=key'. */
  get key(): string {
    const at = this._name.indexOf('=');
    return at < 0 ? this._name : this._name.slice(at + 1);
  }

  get parent(): Node | undefined {
    return this._parent;
  }

  get stage(): Stage | undefined {
    return this._stage;
  }

  /** False once destroyed; everything else on a destroyed node is harmless. */
  get isValid(): boolean {
    return this._valid;
  }

  /** Names from the root down, for reports. */
  get path(): string {
    return this._parent ? `${this._parent.path}/${this.key}` : this.key;
  }

  addChild(child: Node, index = this.children.length): Node {
    if (!this._valid || !child._valid || child === this) return child;
    for (let up: Node | undefined = this; up; up = up._parent) if (up === child) return child;
    if (child._stage && child._stage !== this._stage) child.remove();
    const wasActive = child.activeInTree;
    const from = child._parent;
    if (from) {
      from.children.splice(from.children.indexOf(child), 1);
      from.mark(Change.children);
    }
    this.children.splice(Math.min(Math.max(index, 0), this.children.length), 0, child);
    child._parent = this;
    child.rehung();
    this.mark(Change.children);
    if (child._stage !== this._stage) this._stage?.enter(child);
    child.settleActivity(wasActive);
    return child;
  }

  /** Moves the node under another parent; with `keepPlace` it stays where it is on the screen. */
  setParent(parent: Node, { keepPlace = false, index = Number.MAX_SAFE_INTEGER } = {}): void {
    if (!this._valid || !parent._valid) return;
    const before = this.worldMatrix();
    parent.addChild(this, index);
    if (keepPlace) this.standAt(before);
  }

  /** Takes the node out of the tree without destroying it. */
  remove(): void {
    const parent = this._parent;
    this._stage?.touch.cancelBelow(this);
    if (!parent || this._parent !== parent) return;
    const wasActive = this.activeInTree;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.mark(Change.children);
    this._parent = undefined;
    this.rehung();
    this.settleActivity(wasActive);
    this._stage?.leave(this);
  }

  /** Removes the node and all below it for good; its last calls run at the end of the frame. */
  destroy(): void {
    if (!this._valid) return;
    const stage = this._stage;
    stage?.touch.forget(this);
    this.remove();
    this.invalidate(stage);
  }

  destroyChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  /** Place among the siblings; a number past the end means last. */
  get siblingIndex(): number {
    return this._parent?.children.indexOf(this) ?? 0;
  }
  set siblingIndex(index: number) {
    const siblings = this._parent?.children;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    siblings.splice(index < 0 ? siblings.length : Math.min(index, siblings.length), 0, this);
    this._parent?.mark(Change.children);
  }

  /** The first child of this name (or key), or at this path of names: 'pb/lbl'. */
  child(path: string): Node | undefined {
    const direct = this.children.find((c) => c.key === path || c._name === path);
    if (direct || !path.includes('/')) return direct;
    let at: Node | undefined = this;
    for (const name of path.split('/')) at = at?.children.find((c) => c.key === name || c._name === name);
    return at;
  }

  /** The first node of this name below this one, nearest level first. */
  find(name: string): Node | undefined {
    let level: Node[] = [this];
    while (level.length) {
      const next: Node[] = [];
      for (const node of level) {
        for (const c of node.children) {
          if (c.key === name || c._name === name) return c;
          next.push(c);
        }
      }
      level = next;
    }
    return undefined;
  }

  /** Visits this node and everything below it, parents first. */
  walk(visit: (node: Node) => void): void {
    visit(this);
    for (const child of [...this.children]) child.walk(visit);
  }

  /** All nodes below this one that a scene knows by their names, parents first. */
  named(): Node[] {
    return this.children.flatMap((child) => (child.isInner ? [] : [child, ...child.named()]));
  }

  // --- components -----------------------------------------------------------------------------

  add<C extends Component>(type: ComponentClass<C>, props?: Props<C>): C {
    const component = new type();
    if (props) Object.assign(component, props);
    this.attach(component);
    return component;
  }

  /** Puts a made component on this node. */
  attach(component: Component): void {
    component.node = this;
    this.components.push(component);
    component.attached();
    if (this._stage && this.activeInTree) this._stage.activate([component]);
  }

  get<C extends Component>(type: abstract new () => C): C | undefined {
    return this.components.find((c): c is C => c instanceof type);
  }

  /** The first component of this kind on this node or below it. */
  getBelow<C extends Component>(type: abstract new () => C): C | undefined {
    const own = this.get(type);
    if (own) return own;
    for (const child of this.children) {
      const found = child.getBelow(type);
      if (found) return found;
    }
    return undefined;
  }

  removeComponent(component: Component): void {
    const at = this.components.indexOf(component);
    if (at < 0) return;
    this.components.splice(at, 1);
    component.detached();
    component.end();
    this.mark(Change.part);
  }

  // --- activity and order ---------------------------------------------------------------------

  /** Drawing order among the siblings, before the order of children. */
  get zIndex(): number {
    return this._zIndex;
  }
  set zIndex(value: number) {
    if (value === this._zIndex) return;
    this._zIndex = value;
    this._parent?.mark(Change.children);
  }

  /** The children as they are painted, first at the back. */
  get inDrawingOrder(): readonly Node[] {
    const { children } = this;
    const isSorted = children.every((child, i) => !i || (children[i - 1]?._zIndex ?? 0) <= child._zIndex);
    return isSorted ? children : [...children].sort((a, b) => a._zIndex - b._zIndex);
  }

  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (value === this._active) return;
    const wasActive = this.activeInTree;
    this._active = value;
    this.mark(Change.active);
    this.settleActivity(wasActive);
  }

  /** While set, no time passes for the node and all below it: moves, timers and schedules wait. Figures go on breathing. */
  get standsStill(): boolean {
    return this._standsStill;
  }
  set standsStill(value: boolean) {
    this._standsStill = value;
    if (value) this.stage?.standing.add(this);
    else this.stage?.standing.delete(this);
  }

  /** Active itself and under active ancestors of a running stage. */
  get activeInTree(): boolean {
    if (!this._valid || !this._stage) return false;
    let top: Node = this;
    for (let node: Node | undefined = this; node; node = node._parent) {
      if (!node._active) return false;
      top = node;
    }
    return top === this._stage.root;
  }

  // --- boxes ----------------------------------------------------------------------------------

  /** The upright box around this node and everything active below it. */
  worldBoxWithChildren(): Rect {
    const boxes = this.width || this.height ? [this.worldBox()] : [];
    for (const child of this.children) if (child._active) boxes.push(child.worldBoxWithChildren());
    return boxes.length ? boxAround(boxes.flatMap((b) => cornersOf(b))) : { ...this.toWorld(), width: 0, height: 0 };
  }

  // --- time -----------------------------------------------------------------------------------

  /** Calls `run` once after so many seconds of game time; only the end of the node stops it. Returns a way to cancel. */
  after(seconds: number, run: () => void): () => void {
    if (!this._valid) return () => {};
    const timer: Timer = { left: seconds, born: this._stage?.frame ?? -1, run };
    this.timers.push(timer);
    this._stage?.timed.add(this);
    return () => {
      const at = this.timers.indexOf(timer);
      if (at >= 0) this.timers.splice(at, 1);
    };
  }

  /** A new chain of moves for this node; it runs from `start()`. */
  tween(): Tween<this> {
    return new Tween(this, this);
  }

  /** Ends all moves of this node; their callbacks no longer come. */
  stopTweens(): void {
    for (const tween of [...this.tweens]) tween.stop();
  }

  // --- touch ----------------------------------------------------------------------------------

  on(kind: TouchKind, handler: TouchHandler, options?: ListenOptions): void {
    if (!this._valid) return;
    this.listeners.add(kind, handler, options);
    this._stage?.touch.watch(this);
  }

  /** Without a handler: every handler of that kind; without a kind: all of them. */
  off(kind?: TouchKind, handler?: TouchHandler): void {
    this.listeners.remove(kind, handler);
  }

  /** Takes touches without answering them, and keeps them from its ancestors. */
  get blocksTouch(): boolean {
    return this._blocksTouch;
  }
  set blocksTouch(value: boolean) {
    this._blocksTouch = value;
    if (value) this._stage?.touch.watch(this);
  }

  // --- for the stage --------------------------------------------------------------------------

  /** Notes a change for the view. */
  override mark(change: number): void {
    if (change & Change.children && this.arranger) this.arranger.stale = true;
    if (change & Change.active && this._parent?.arranger) this._parent.arranger.stale = true;
    if (!this._stage) return;
    if (!this.changes) this._stage.dirty.push(this);
    this.changes |= change;
  }

  protected override resized(): void {
    if (this.arranger) this.arranger.stale = true;
    if (this._parent?.arranger) this._parent.arranger.stale = true;
    this.mark(Change.part);
  }

  /** Called by the stage when this node comes under its root or leaves it. */
  setStage(stage: Stage | undefined): void {
    this._stage = stage;
    this.changes = 0;
  }

  private settleActivity(wasActive: boolean): void {
    const isActive = this.activeInTree;
    if (isActive === wasActive) return;
    const stage = this._stage;
    if (!stage) return;
    const below: Component[] = [];
    this.collect(below);
    if (isActive) stage.activate(below);
    else {
      stage.touch.cancelBelow(this);
      stage.deactivate(below);
    }
  }

  private collect(into: Component[]): void {
    into.push(...this.components);
    for (const child of this.children) if (child._active) child.collect(into);
  }

  private invalidate(stage: Stage | undefined): void {
    this._valid = false;
    for (const child of [...this.children]) child.invalidate(stage);
    this.timers.length = 0;
    this.tweens.length = 0;
    this.listeners.remove();
    for (const component of this.components) {
      if (stage) stage.ending.push(component);
      else component.end();
    }
  }
}
