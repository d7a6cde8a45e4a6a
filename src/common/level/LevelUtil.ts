/** Small helpers that levels share. */
import { distance, type Point } from '../../engine/core/geometry.ts';
import { type Chance, shuffle } from '../../engine/core/random.ts';
import type { TouchEvent, TouchHandler } from '../../engine/input/touch.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { playLoop, playOnce } from '../telling/Actor.ts';

interface TouchFunctions {
  sFunc?: (event: TouchEvent) => void;
  mFunc?: (event: TouchEvent) => void;
  eFunc?: (event: TouchEvent) => void;
}

const registered = new Map<Node, TouchHandler[]>();

/** The from node's place, in the space of the to node's parent. */
function convertPosition(from: Node, to: Node): Point {
  const world = from.toWorld();
  return to.parent ? to.parent.toLocal(world) : world;
}

/** Shows the child at that index and hides the others. */
function setChildrenActive(parent: Node, index: number): void {
  parent.children.forEach((child, i) => {
    child.active = i === index;
  });
}

function onClickEvent(node: Node, run: () => void): void {
  node.on('end', run);
}

/** End and cancel are one. */
function touchEvent(node: Node | undefined, { sFunc, mFunc, eFunc }: TouchFunctions): void {
  if (!node) return;
  for (const known of registered.keys()) if (!known.isValid) registered.delete(known);
  const own = registered.get(node) ?? [];
  registered.set(node, own);
  const on = (kind: 'start' | 'move' | 'end' | 'cancel', handler: TouchHandler | undefined) => {
    if (!handler) return;
    node.on(kind, handler);
    own.push(handler);
  };
  on('start', sFunc);
  on('move', mFunc);
  on('end', eFunc);
  on('cancel', eFunc);
}

/** Removes what `touchEvent` put on a node; without one and with `all`, on every node. */
function clearEvent(node?: Node, all = false): void {
  if (!node) {
    if (all) for (const known of [...registered.keys()]) clearEvent(known);
    return;
  }
  for (const handler of registered.get(node) ?? []) {
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) node.off(kind, handler);
  }
  registered.delete(node);
}

/** Direction from one point to another, in degrees. */
function getAngleByTwoPoint(from: Point, to: Point): number {
  return (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
}

/** Plays a figure's move once, or for ever; `done` comes when a single play has ended. */
function playSpineCallBack(node: Node | undefined, move: string, loop: boolean, done?: () => void): void {
  if (loop) playLoop(node, move);
  else playOnce(node, move, done);
}

export const LevelUtil = {
  convertPosition,
  playSpineCallBack,
  setChildrenActive,
  onClickEvent,
  touchEvent,
  clearEvent,
  getAngleByTwoPoint,
  getDistance: distance,
  fisherYatesShuffle: <T>(list: T[], chance: Chance): T[] => shuffle(list, chance),
  copyArray: <T>(list: readonly T[]): T[] => [...list],
  deepCopy: <T>(value: T): T => structuredClone(value),
};

/** Lets a call through only when the last one that ran is long enough ago, on the given clock in seconds. */
export function ClickLock<A extends unknown[]>(seconds: number, clock: () => number, run: (...args: A) => void) {
  let last = Number.NEGATIVE_INFINITY;
  return (...args: A): void => {
    const now = clock();
    if (now - last < seconds) return;
    last = now;
    run(...args);
  };
}
