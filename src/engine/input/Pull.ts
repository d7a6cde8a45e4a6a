/** One finger that pulls something along: it waits for a clear pull, then takes the finger from what lies beneath. */
import type { Node } from '../scene/Node.ts';
import type { TouchEvent } from './touch.ts';

export interface Pulled {
  readonly axis: 'x' | 'y';
  /** Leaves the finger also to what lies beneath, so that things can be dragged out. */
  readonly shared: boolean;
  /** A finger came down; true if it caught something moving and is no tap for what lies beneath. */
  caught(): boolean;
  pulled(way: number): void;
  /** The finger has gone, at so many units a second; 0 when it was taken away. */
  letGo(speed: number): void;
}

/** Way along the axis after which a touch is no tap any more. */
const CLEAR = 10;
/** Seconds before the release that count for its speed. */
const MEMORY = 0.1;

const KINDS = ['start', 'move', 'end', 'cancel'] as const;

export class Pull {
  private finger: number | undefined;
  private pulling = false;
  private last = 0;
  private trace: { time: number; at: number }[] = [];

  constructor(
    private readonly node: Node,
    private readonly thing: Pulled,
  ) {}

  /** Follows fingers from now on; listening already changes nothing. */
  listen(): void {
    for (const kind of KINDS) this.node.on(kind, this.heard, { capture: true });
    this.node.on('start', takesTouches);
  }

  /** Deaf at once, also to the finger that is pulling. */
  ignore(): void {
    for (const kind of KINDS) this.node.off(kind, this.heard);
    this.node.off('start', takesTouches);
    this.drop(0);
  }

  get isPulling(): boolean {
    return this.pulling && this.finger !== undefined && this.isDown(this.finger);
  }

  private readonly heard = (event: TouchEvent): void => {
    if (event.kind === 'start') this.begin(event);
    else if (event.id === this.finger) {
      const { taker } = event.touch;
      // Taking the finger over cancels it for the others, and that cancel passes here.
      if (event.kind === 'cancel' && taker === this.node && event.target !== this.node) return;
      if (taker && taker !== this.node) this.drop(0);
      else if (event.kind === 'move') this.follow(event);
      else this.drop(this.speed(event));
    }
  };

  private begin(event: TouchEvent): void {
    if (this.finger !== undefined && this.isDown(this.finger)) return;
    this.drop(0);
    this.finger = event.id;
    this.last = this.placeOf(event);
    this.trace = [];
    if (this.thing.caught() && !this.thing.shared) this.take(event);
  }

  private follow(event: TouchEvent): void {
    const at = this.placeOf(event);
    if (!this.pulling) {
      const [along, across] = [event.x - event.startX, event.y - event.startY].map(Math.abs) as [number, number];
      const [own, other] = this.thing.axis === 'x' ? [along, across] : [across, along];
      if (own <= CLEAR || own < other) return;
      this.pulling = true;
      if (!this.thing.shared) this.take(event);
    } else this.thing.pulled(at - this.last);
    this.last = at;
    this.remember(at);
  }

  private take(event: TouchEvent): void {
    if (event.touch.taker !== this.node) event.takeOver(this.node);
    event.stop();
  }

  private drop(speed: number): void {
    const { pulling } = this;
    this.finger = undefined;
    this.pulling = false;
    if (pulling) this.thing.letGo(speed);
  }

  private speed(event: TouchEvent): number {
    this.remember(this.placeOf(event));
    const first = this.trace[0];
    const last = this.trace.at(-1);
    return first && last && last.time > first.time ? (last.at - first.at) / (last.time - first.time) : 0;
  }

  private remember(at: number): void {
    const time = this.node.stage?.time ?? 0;
    this.trace = [...this.trace.filter((one) => time - one.time < MEMORY), { time, at }];
  }

  private placeOf(event: TouchEvent): number {
    return this.node.toLocal(event.location)[this.thing.axis];
  }

  /** A node that is destroyed under the finger takes its events along. */
  private isDown(finger: number): boolean {
    return this.node.stage?.touch.touches.some((touch) => touch.id === finger && touch.owners.length > 0) ?? false;
  }
}

/** Makes the whole node touchable, also where nothing lies on it. */
const takesTouches = (): void => {};
