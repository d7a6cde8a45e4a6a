/** The running game: the root of the scene graph, its clock, and the fixed order of one frame. */
import type { Assets } from '../assets/Assets.ts';
import { type Chance, seeded } from '../core/random.ts';
import type { TextInput } from '../host.ts';
import { isWithin } from '../input/hit.ts';
import { TouchDispatcher } from '../input/TouchDispatcher.ts';
import { Component } from './Component.ts';
import { Change, Node } from './Node.ts';
import { runTasks } from './tasks.ts';

/** The size every screen is designed for; more may be visible, never less. */
export const DESIGN = { width: 750, height: 1334 } as const;

/** Seconds that a node catches up at most, and those of each of its steps. */
const [MOST_HASTE, HASTE] = [20, 1 / 30];

/** Something that takes part in every frame at a fixed place: the physics world, for one. */
export interface FramePart {
  /** Whose part it is, for reports. */
  readonly node?: Node;
  step(dt: number): void;
}

/** Something that stands at an edge of the visible area and moves with it. */
export interface EdgePart {
  readonly node: Node;
  align(): void;
}

export class Stage {
  readonly root: Node;
  readonly touch: TouchDispatcher;
  /** Seconds of game time. */
  time = 0;
  /** Ticks so far. */
  frame = 0;
  /** While set, ticks pass without touching the game. */
  paused = false;
  /** Game time until which the screen keeps its last picture: nobody sees how something is taken down and put up again. */
  stillUntil = 0;
  /** What the view has to take over: changed nodes, and ids of nodes that are gone. */
  readonly dirty: Node[] = [];
  readonly gone: number[] = [];
  /** Nodes and components with something to do; everything else costs nothing. */
  readonly moving = new Set<Node>();
  readonly timed = new Set<Node>();
  readonly scheduled = new Set<Component>();
  readonly ending: Component[] = [];
  /** Figures, clips, particles and gliding lists: parts that move by themselves after the tweens. */
  readonly animated = new Set<FramePart>();
  /** Nodes for which no time passes. */
  readonly standing = new Set<Node>();
  readonly physics = new Set<FramePart>();

  /** Turns every text into the language shown, when a label lays it out. */
  convertText: (text: string) => string = (text) => text;
  /** Pictures and data; set by whoever makes the stage. */
  assets: Assets | undefined;
  /** The system's way of typing; set by the host. */
  input: TextInput | undefined;
  /** Parts of the visible area that the device covers, in design units; set by the host. */
  safe = { top: 0, bottom: 0 };
  /** Chance for everything that only has to look random; the host may set its own. */
  chance: Chance = seeded(1);
  /** Parts that follow the edges of the visible area. */
  readonly edges = new Set<EdgePart>();

  /** Called when a result waits to be handed over. */
  onDelivery: (() => void) | undefined;

  private readonly deliveries: { result: () => void; turn: number }[] = [];
  private starting: { component: Component; frame: number }[] = [];
  private updating: Component[] = [];
  private lateUpdating: Component[] = [];
  private readonly arranged = new Set<Node>();
  private sortNeeded = false;
  /** Who is in a hurry, and until when. */
  private hurried: { node: Node; until: () => boolean } | undefined;
  /** Time passes for this node alone. */
  private alone: Node | undefined;
  private shapeSeen = '';

  constructor(private readonly onError: (error: unknown, where: string) => void) {
    this.root = new Node('root');
    this.root.setSize(DESIGN.width, DESIGN.height);
    this.touch = new TouchDispatcher(this);
    this.root.setStage(this);
    this.root.mark(Change.all);
  }

  /** Visible size in design units. */
  get width(): number {
    return this.root.width;
  }
  get height(): number {
    return this.root.height;
  }

  /** Reports a fault in one callback; the frame goes on. */
  report(error: unknown, where: string): void {
    this.onError(error, where);
  }

  /** Runs a callback; what it throws is reported with its place and goes no further. */
  guard(run: () => void, where: string | (() => string)): void {
    try {
      run();
    } catch (error) {
      this.report(error, typeof where === 'string' ? where : where());
    }
  }

  /** Notes once that something a node asked for does not exist; the game goes on without it. */
  missing(what: string): void {
    if (this.assets) this.assets.missing(what);
    else this.onError(new Error(what), 'assets');
  }

  /** Hands over the result of a load between two frames; of several, the lowest turn first. */
  deliver(result: () => void, turn = 0): void {
    this.deliveries.push({ result, turn });
    this.onDelivery?.();
  }

  /** Results that wait arrive now. Every frame begins with this; whoever runs the frames may also do it earlier. */
  handOver(): void {
    for (const one of this.deliveries.splice(0).sort((a, b) => a.turn - b.turn)) this.guard(one.result, 'load');
  }

  tick(dt: number): void {
    this.frame++;
    this.handOver();
    if (this.paused) return;
    this.time += dt;
    this.touch.dispatch();
    this.pass(dt);
    this.catchUp();
  }

  /**
   * Lets time fly for a node and all below it until something holds: with this frame all happens that would have happened
   * by then, and nobody else grows older.
   */
  hasten(node: Node, until: () => boolean): void {
    this.hurried = { node, until };
  }

  private catchUp(): void {
    const { hurried } = this;
    this.hurried = undefined;
    if (!hurried || this.isStanding(hurried.node)) return;
    this.alone = hurried.node;
    for (let left = MOST_HASTE; left > 0 && hurried.node.isValid && !hurried.until(); left -= HASTE) {
      this.frame++;
      this.time += HASTE;
      this.pass(HASTE);
    }
    this.alone = undefined;
  }

  private pass(dt: number): void {
    this.runStarts();
    this.runAll(this.updating, 'update', dt);
    runTasks(this, dt);
    this.runTweens(dt);
    this.runParts(this.animated, 'animation', dt);
    this.runParts(this.physics, 'physics', dt);
    this.arrange();
    this.runAll(this.lateUpdating, 'lateUpdate', dt);
    this.arrange();
    this.finishDestroyed();
  }

  /** Whether time stands still for a node. */
  isStanding(node: Node): boolean {
    if (this.alone && !isWithin(node, this.alone)) return true;
    if (!this.standing.size) return false;
    for (let at: Node | undefined = node; at; at = at.parent) if (this.standing.has(at)) return true;
    return false;
  }

  /** Counts of everything that lives, for finding what a level left behind. */
  census(): Record<string, number> {
    let nodes = 0;
    let components = 0;
    let tasks = 0;
    let tweens = 0;
    let timers = 0;
    let listeners = 0;
    this.root.walk((node) => {
      nodes++;
      components += node.components.length;
      tweens += node.tweens.length;
      timers += node.timers.length;
      listeners += node.listeners.size;
      for (const component of node.components) tasks += component.tasks.length;
    });
    const parts = this.animated.size + this.physics.size + this.edges.size;
    return { nodes, components, tasks, tweens, timers, listeners, parts, touches: this.touch.touches.length };
  }

  // --- called by nodes ------------------------------------------------------------------------

  enter(top: Node): void {
    top.walk((node) => {
      node.setStage(this);
      node.mark(Change.all);
      if (node.tweens.length) this.moving.add(node);
      if (node.timers.length) this.timed.add(node);
      if (node.listeners.size || node.blocksTouch) this.touch.watch(node);
      if (node.arranger) this.arranged.add(node);
      for (const component of node.components) if (component.tasks.length) this.scheduled.add(component);
    });
  }

  leave(top: Node): void {
    top.walk((node) => {
      this.gone.push(node.id);
      this.moving.delete(node);
      this.timed.delete(node);
      this.standing.delete(node);
      this.touch.unwatch(node);
      this.arranged.delete(node);
      for (const component of node.components) this.scheduled.delete(component);
      node.setStage(undefined);
    });
  }

  /** Makes the layout of a node part of every frame. */
  watchLayout(node: Node): void {
    this.arranged.add(node);
  }

  activate(components: readonly Component[]): void {
    const sorted = components.length > 1 ? [...components].sort(byOrder) : components;
    for (const component of sorted) {
      const { life } = component;
      if (life.loaded || life.ended || !component.node.activeInTree) continue;
      life.loaded = true;
      this.call(component, 'onLoad');
    }
    for (const component of sorted) {
      const { life } = component;
      if (life.enabled || life.ended || !life.loaded || !component.enabled || !component.node.activeInTree) continue;
      life.enabled = true;
      if (!life.started) this.starting.push({ component, frame: this.frame });
      if (component.update !== Component.prototype.update) this.updating.push(component);
      if (component.lateUpdate !== Component.prototype.lateUpdate) this.lateUpdating.push(component);
      this.sortNeeded = true;
      this.call(component, 'onEnable');
    }
  }

  deactivate(components: readonly Component[]): void {
    for (const component of components) {
      if (!component.life.enabled) continue;
      component.life.enabled = false;
      this.updating = this.updating.filter((c) => c !== component);
      this.lateUpdating = this.lateUpdating.filter((c) => c !== component);
      this.call(component, 'onDisable');
    }
  }

  // --- the parts of a frame -------------------------------------------------------------------

  private runStarts(): void {
    if (this.sortNeeded) {
      this.updating.sort(byOrder);
      this.lateUpdating.sort(byOrder);
      this.sortNeeded = false;
    }
    const ready = this.starting.filter((one) => one.frame < this.frame).map((one) => one.component);
    this.starting = this.starting.filter((one) => one.frame >= this.frame);
    for (const component of ready.sort(byOrder)) {
      if (component.life.started || !component.life.enabled) continue;
      component.life.started = true;
      this.call(component, 'start');
    }
  }

  private runAll(components: readonly Component[], what: 'update' | 'lateUpdate', dt: number): void {
    for (const component of [...components]) {
      if (!component.life.enabled || !component.life.started || this.isStanding(component.node)) continue;
      try {
        component[what](dt);
      } catch (error) {
        this.report(error, `${component.node.path} (${what})`);
      }
    }
  }

  private runTweens(dt: number): void {
    for (const node of [...this.moving]) {
      if (this.isStanding(node)) continue;
      for (const one of [...node.tweens]) {
        if (one.born === this.frame || !node.tweens.includes(one)) continue;
        this.guard(
          () => one.advance(dt),
          () => `${node.path} (move)`,
        );
      }
      if (!node.tweens.length) this.moving.delete(node);
    }
  }

  private runParts(parts: Set<FramePart>, what: string, dt: number): void {
    for (const part of [...parts]) {
      if (!parts.has(part)) continue;
      if (part.node?.isValid === false) parts.delete(part);
      else if (this.alone && !(part.node && isWithin(part.node, this.alone))) continue;
      else
        this.guard(
          () => part.step(dt),
          () => `${part.node?.path ?? ''} (${what})`,
        );
    }
  }

  /** Brings edge parts and layouts up to date; a layout that changes its own size makes the one around it follow. */
  private arrange(): void {
    const shape = `${this.width} ${this.height} ${this.safe.top} ${this.safe.bottom}`;
    if (shape !== this.shapeSeen) {
      this.shapeSeen = shape;
      for (const part of [...this.edges]) this.guard(() => part.align(), `${part.node.path} (edge)`);
    }
    for (let pass = 0, again = true; again && pass < MOST_PASSES; pass++) {
      again = false;
      for (const node of this.arranged) {
        const { arranger } = node;
        if (!arranger) this.arranged.delete(node);
        else if (arranger.stale && node.activeInTree) {
          again = true;
          arranger.stale = false;
          this.guard(
            () => arranger.arrange(),
            () => `${node.path} (layout)`,
          );
        }
      }
    }
  }

  private finishDestroyed(): void {
    for (const component of this.ending.splice(0)) {
      this.guard(
        () => component.end(),
        () => `${component.node.path} (destroy)`,
      );
    }
  }

  private call(component: Component, what: 'onLoad' | 'onEnable' | 'start' | 'onDisable'): void {
    this.guard(
      () => component[what](),
      () => `${component.node.path} (${what})`,
    );
  }
}

const byOrder = (a: Component, b: Component): number => orderOf(a) - orderOf(b);
const orderOf = (component: Component): number => (component.constructor as typeof Component).order;

/** Layouts within layouts settle in as many passes as they are deep. */
const MOST_PASSES = 8;
