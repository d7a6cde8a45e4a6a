/** Finds the node under a finger and brings every touch event to the nodes that care. */
import type { Point } from '../core/geometry.ts';
import type { Node } from '../scene/Node.ts';
import type { Stage } from '../scene/Stage.ts';
import { drawnLater, isHit, isWithin } from './hit.ts';
import { type Touch, TouchEvent, type TouchKind } from './touch.ts';

/** A pointer event as the host reports it, in design units around the middle of the screen. */
export interface RawTouch {
  id: number;
  phase: 'start' | 'move' | 'end' | 'cancel' | 'wheel';
  x: number;
  y: number;
  scroll?: number;
}

export class TouchDispatcher {
  private readonly queue: RawTouch[] = [];
  private readonly live = new Map<number, Touch>();
  private readonly watched = new Set<Node>();

  constructor(private readonly stage: Stage) {}

  /** Takes an event of the host; it is dispatched in the next tick. While the game is paused no touch begins. */
  push(event: RawTouch): void {
    if (this.stage.paused && (event.phase === 'start' || event.phase === 'wheel')) return;
    const last = this.queue.at(-1);
    if (event.phase === 'move' && last?.phase === 'move' && last.id === event.id) this.queue.pop();
    this.queue.push(event);
  }

  /** Fingers that are down and belong to somebody. */
  get touches(): readonly Touch[] {
    return [...this.live.values()];
  }

  dispatch(): void {
    for (const raw of this.queue.splice(0)) {
      if (raw.phase === 'start') this.begin(raw);
      else if (raw.phase === 'wheel') this.wheel(raw);
      else this.follow(raw);
    }
  }

  /** Called for every node that has touch handlers or blocks touches. */
  watch(node: Node): void {
    this.watched.add(node);
  }

  unwatch(node: Node): void {
    this.watched.delete(node);
  }

  /** The nodes that a finger at this point would reach, topmost first. */
  nodesAt(point: Point): Node[] {
    const hit: Node[] = [];
    for (const node of this.watched) {
      if ((node.listeners.listens || node.blocksTouch) && node.activeInTree && isHit(node, point)) hit.push(node);
    }
    return hit.sort(drawnLater);
  }

  /** A hidden node gets a cancel for the fingers that were on it. */
  cancelBelow(top: Node): void {
    for (const touch of this.live.values()) {
      if (touch.over) continue;
      for (const owner of [...touch.owners]) {
        if (!isWithin(owner, top)) continue;
        touch.owners.splice(touch.owners.indexOf(owner), 1);
        this.send('cancel', touch, owner);
      }
    }
  }

  /** A destroyed node silently loses its fingers; what lies above it hears a cancel, so that nobody waits for them. */
  forget(top: Node): void {
    for (const touch of this.live.values()) {
      for (const owner of [...touch.owners]) {
        if (!isWithin(owner, top)) continue;
        touch.owners.splice(touch.owners.indexOf(owner), 1);
        if (touch.over) continue;
        const heard = nobody();
        for (let node: Node | undefined = owner; node && node !== top.parent; node = node.parent) {
          heard.down.add(node);
          heard.up.add(node);
        }
        this.send('cancel', touch, owner, heard);
      }
    }
  }

  private begin(raw: RawTouch): void {
    const old = this.live.get(raw.id);
    if (old) this.finish(old, 'cancel');
    const touch = this.touchAt(raw);
    this.live.set(raw.id, touch);
    const heard = nobody();
    for (const node of this.nodesAt(raw)) {
      if (!node.activeInTree || touch.owners.some((owner) => isWithin(owner, node))) continue;
      touch.owners.push(node);
      this.send('start', touch, node, heard);
      if (node.swallow || touch.taker) break;
    }
  }

  private touchAt({ id, x, y }: RawTouch): Touch {
    return {
      id,
      startX: x,
      startY: y,
      x,
      y,
      previousX: x,
      previousY: y,
      startTime: this.stage.time,
      owners: [],
      taker: undefined,
      over: false,
    };
  }

  private follow(raw: RawTouch): void {
    const touch = this.live.get(raw.id);
    if (!touch) return;
    touch.previousX = touch.x;
    touch.previousY = touch.y;
    touch.x = raw.x;
    touch.y = raw.y;
    if (raw.phase === 'move') {
      if (touch.x === touch.previousX && touch.y === touch.previousY) return;
      const heard = nobody();
      for (const owner of [...touch.owners]) if (touch.owners.includes(owner)) this.send('move', touch, owner, heard);
    } else this.finish(touch, raw.phase === 'end' ? 'end' : 'cancel');
  }

  private finish(touch: Touch, how: 'end' | 'cancel'): void {
    const heard = nobody();
    touch.over = true;
    for (const owner of [...touch.owners]) {
      if (!touch.owners.includes(owner)) continue;
      const inside = how === 'end' && isHit(owner, { x: touch.x, y: touch.y });
      this.send(inside ? 'end' : 'cancel', touch, owner, heard);
    }
    this.live.delete(touch.id);
  }

  private wheel(raw: RawTouch): void {
    const top = this.nodesAt(raw)[0];
    if (!top) return;
    const touch = this.touchAt(raw);
    touch.owners.push(top);
    this.send('wheel', touch, top, nobody(), raw.scroll);
  }

  /**
   * From the root down through capture handlers, then from the node up until somebody stops it.
   * Nodes above several owners of one finger hear of it once. When a handler takes the finger from the node (hides it,
   * destroys it, takes the finger over), the rest of the way has been told so and hears no more of this event.
   */
  private send(kind: TouchKind, touch: Touch, target: Node, heard = nobody(), scroll = 0): void {
    const claim = (t: Touch, node: Node) => this.claim(t, node);
    const event = new TouchEvent(kind, touch, target, scroll, () => this.live.values(), claim);
    const line: Node[] = [];
    for (let node: Node | undefined = target; node; node = node.parent) line.push(node);
    const run = (node: Node, capture: boolean) => {
      const known = capture ? heard.down : heard.up;
      if (known.has(node)) return;
      known.add(node);
      event.current = node;
      node.listeners.run(event, capture, (error) => this.stage.report(error, `${node.path} (touch ${kind})`));
    };
    const owned = touch.owners.includes(target);
    const isLost = () => owned && !touch.over && !touch.owners.includes(target);
    for (const node of [...line].reverse()) {
      run(node, true);
      if (event.stopped || isLost()) return;
    }
    for (const node of line) {
      run(node, false);
      if (event.stopped || node.blocksTouch || isLost()) return;
    }
  }

  private claim(touch: Touch, node: Node): void {
    const others = touch.owners.filter((owner) => owner !== node);
    touch.owners = [node];
    touch.taker = node;
    for (const owner of others) this.send('cancel', touch, owner);
  }
}

/** Nodes that have heard of an event already, on its way down and on its way up. */
interface Heard {
  down: Set<Node>;
  up: Set<Node>;
}
const nobody = (): Heard => ({ down: new Set(), up: new Set() });
