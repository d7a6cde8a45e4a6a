/** The layers of the picture, back to front: screen, popups, cover, toasts. */
import { Node } from '../../engine/scene/Node.ts';
import type { Stage } from '../../engine/scene/Stage.ts';

export const CANVAS = 'Canvas';
/** Drawing order above the canvas. */
export const Above = { cover: 1000, toasts: 2000 } as const;

/** A layer of the canvas; made when the start has not brought it. */
export function canvasLayer(stage: Stage, name: 'SceneRoot' | 'PopupRoot'): Node {
  const canvas = stage.root.child(CANVAS) ?? stage.root.addChild(new Node(CANVAS), 0);
  return canvas.child(name) ?? canvas.addChild(new Node(name));
}

/** Gives the data to the first component of a new screen or popup, before it joins the game. */
export function hand(data: unknown, root: Node): void {
  const first = root.components[0];
  if (data !== undefined && first) (first as { _data?: unknown })._data = data;
}
