/** Finds the figure of a node and plays its moves. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** The figure sits on the node itself or below it. */
export const figureOf = (node: Node | undefined): Skeleton | undefined => node?.getBelow(Skeleton);

/** Plays a move once; a missing figure or move counts as played. */
export function playOnce(node: Node | undefined, move: string, done: () => void = () => {}): void {
  const figure = figureOf(node);
  if (figure) figure.play(move, false, done);
  else done();
}

export function playLoop(node: Node | undefined, move: string): void {
  figureOf(node)?.play(move, true);
}
