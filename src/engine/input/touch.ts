/** Touch events as game code sees them, and the handlers that a node keeps. */
import type { Point } from '../core/geometry.ts';
import type { Node } from '../scene/Node.ts';
import { isHit, isWithin } from './hit.ts';

export { isWithin };

/** 'end' = released on the node, 'cancel' = released elsewhere or interrupted, 'wheel' = mouse wheel over the node. */
export type TouchKind = 'start' | 'move' | 'end' | 'cancel' | 'wheel';

export type TouchHandler = (event: TouchEvent) => void;

export interface ListenOptions {
  /** Runs before the handlers of the nodes below this one. */
  capture?: boolean;
  once?: boolean;
}

/** One finger (or the mouse) from its start to its end. Places in design units around the middle of the screen. */
export interface Touch {
  readonly id: number;
  readonly startX: number;
  readonly startY: number;
  x: number;
  y: number;
  previousX: number;
  previousY: number;
  /** Game time at the start, in seconds. */
  readonly startTime: number;
  /** The nodes that took it and get all that follows. */
  owners: Node[];
  /** The node that took it over from the others. */
  taker: Node | undefined;
  /** The finger is up, and its last event is on the way. */
  over: boolean;
}

export class TouchEvent {
  /** The node whose handlers run at the moment. */
  current: Node;
  stopped = false;

  constructor(
    readonly kind: TouchKind,
    readonly touch: Touch,
    /** The node that was touched. */
    readonly target: Node,
    /** Mouse wheel steps, 1,000 a notch; away from the player is positive. */
    readonly scroll: number,
    private readonly live: () => Iterable<Touch>,
    private readonly claim: (touch: Touch, node: Node) => void,
  ) {
    this.current = target;
  }

  get id(): number {
    return this.touch.id;
  }
  get x(): number {
    return this.touch.x;
  }
  get y(): number {
    return this.touch.y;
  }
  get startX(): number {
    return this.touch.startX;
  }
  get startY(): number {
    return this.touch.startY;
  }
  /** Way since the previous event of this finger. */
  get dx(): number {
    return this.touch.x - this.touch.previousX;
  }
  get dy(): number {
    return this.touch.y - this.touch.previousY;
  }
  get location(): Point {
    return { x: this.touch.x, y: this.touch.y };
  }

  /** Whether the finger is on the touched node at the moment. */
  get inside(): boolean {
    return isHit(this.target, this.touch);
  }

  /** All fingers down on the present node or below it, the one just lifted included. */
  get touches(): Touch[] {
    return [...this.live()].filter((t) => t.owners.some((owner) => isWithin(owner, this.current)));
  }

  /** Keeps the event from the ancestors. */
  stop(): void {
    this.stopped = true;
  }

  /** Makes a node the only owner of this finger; the others get a cancel. */
  takeOver(node: Node): void {
    this.claim(this.touch, node);
  }
}

interface Listener {
  kind: TouchKind;
  handler: TouchHandler;
  capture: boolean;
  once: boolean;
  gone: boolean;
}

/** The touch handlers of one node. */
export class Listeners {
  private list: Listener[] = [];

  get size(): number {
    return this.list.length;
  }

  /** The same registration twice counts once. */
  add(kind: TouchKind, handler: TouchHandler, { capture = false, once = false }: ListenOptions = {}): void {
    if (this.list.some((l) => l.kind === kind && l.handler === handler && l.capture === capture)) return;
    this.list = [...this.list, { kind, handler, capture, once, gone: false }];
  }

  remove(kind?: TouchKind, handler?: TouchHandler): void {
    this.list = this.list.filter((l) => {
      if ((kind && l.kind !== kind) || (handler && l.handler !== handler)) return true;
      l.gone = true;
      return false;
    });
  }

  /** Whether the node can be touched at all: something listens on the way up, not only on the way down. */
  get listens(): boolean {
    return this.list.some((l) => !l.capture);
  }

  run(event: TouchEvent, capture: boolean, report: (error: unknown) => void): void {
    for (const listener of this.list) {
      if (listener.gone || listener.kind !== event.kind || listener.capture !== capture) continue;
      if (listener.once) this.remove(listener.kind, listener.handler);
      try {
        listener.handler(event);
      } catch (error) {
        report(error);
      }
    }
  }
}
