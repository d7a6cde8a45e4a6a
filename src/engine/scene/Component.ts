/** What gives a node its behaviour. Subclasses override the calls they need; the base does nothing in them. */
import type { Node } from './Node.ts';

export type ComponentClass<C extends Component = Component> = new () => C;

/** A node named in a prefab; resolved when the prefab is instantiated. */
export interface Ref {
  readonly ref: string;
}

/** The fields of a component that can be given when it is added. References stand for nodes. */
export type Props<C extends Component> = {
  [K in Exclude<keyof C, keyof Component>]?:
    | C[K]
    | (Node extends C[K] ? Ref : never)
    | (Node[] extends C[K] ? readonly Ref[] : never);
} & { enabled?: boolean };

/** A call that a component asked for. */
export interface Task {
  run: (dt: number) => void;
  /** Seconds until the next call. */
  left: number;
  every: number;
  /** Calls still to come after the next one. */
  more: number;
  born: number;
}

/** Where a component is on its way; kept by the stage. */
export interface Life {
  loaded: boolean;
  enabled: boolean;
  started: boolean;
  ended: boolean;
}

export class Component {
  /** Components of a lower order run their calls first. */
  static order = 0;

  node!: Node;
  readonly life: Life = { loaded: false, enabled: false, started: false, ended: false };
  readonly tasks: Task[] = [];
  private _enabled = true;

  /** Once, while the node is being added to the running game; all nodes of its prefab exist. */
  onLoad(): void {}
  /** Each time the component becomes active. */
  onEnable(): void {}
  /** Once, in the tick after it was added, before its first update. */
  start(): void {}
  update(_dt: number): void {}
  /** After all updates, moves and layouts of the frame. */
  lateUpdate(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  /** Called when the component is put on a node, before the node is part of the game. */
  attached(): void {}
  detached(): void {}
  /** Called whenever the component was switched on or off, also while its node is hidden. */
  switched(): void {}

  get enabled(): boolean {
    return this._enabled;
  }
  set enabled(value: boolean) {
    if (value === this._enabled) return;
    this._enabled = value;
    if (!this.node) return;
    this.switched();
    const { stage } = this.node;
    if (!stage || !this.node.activeInTree) return;
    if (value) stage.activate([this]);
    else stage.deactivate([this]);
  }

  get isValid(): boolean {
    return !this.life.ended && (this.node?.isValid ?? false);
  }

  /**
   * Calls `run` every so many seconds, first after `delay` (one interval unless told otherwise); 0 = every frame.
   * `repeat` calls follow the first. The same function again starts anew. Holds while the component is not active.
   */
  schedule(run: (dt: number) => void, every = 0, repeat = Number.POSITIVE_INFINITY, delay = every): void {
    if (this.life.ended) return;
    this.unschedule(run);
    this.tasks.push({ run, left: delay, every, more: repeat, born: this.node?.stage?.frame ?? -1 });
    this.node?.stage?.scheduled.add(this);
  }

  /** Calls `run` once; without a delay in the next tick. */
  scheduleOnce(run: () => void, delay = 0): void {
    this.schedule(run, 0, 0, delay);
  }

  unschedule(run: (dt: number) => void): void {
    const at = this.tasks.findIndex((task) => task.run === run);
    if (at >= 0) this.tasks.splice(at, 1);
  }

  /** Ends every schedule of this component. Moves and timers of its node go on. */
  unscheduleAll(): void {
    this.tasks.length = 0;
  }

  /** The last calls of the component. */
  end(): void {
    if (this.life.ended) return;
    const stage = this.node?.stage;
    if (this.life.enabled && stage) stage.deactivate([this]);
    this.life.ended = true;
    this.tasks.length = 0;
    if (this.life.loaded) this.onDestroy();
  }
}
