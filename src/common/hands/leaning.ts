/** Which way things can be moved: one that is only tapped shows it. */
import type { Node } from '../../engine/scene/Node.ts';

/** A direction, or a turn; 1 or −1 each. */
export interface Lean {
  x?: number;
  y?: number;
  angle?: number;
}

const ways = new WeakMap<Node, () => Lean | undefined>();

/** `way` is asked at each tap, since a thing may have to wait for another. */
export const leans = (thing: Node, way: () => Lean | undefined): void => void ways.set(thing, way);

export const leanOf = (thing: Node): Lean | undefined => ways.get(thing)?.();
