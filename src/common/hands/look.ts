/** Steps that move the picture of a level in its window. */
import { change, type Step } from '../telling/Cue.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';

/** Moves the picture until a thing of it is in the window, wherever the player has left it. */
export const look = (name: string): Step =>
  change(name, (node) => {
    for (let one = node.parent; one; one = one.parent) one.get(doubleFingerScaleCtl)?.reveal(node);
  });

/** A new player sees that the picture goes on at both sides. */
export const glance: Step = change('imgParentNode', (window) => window.get(doubleFingerScaleCtl)?.glance());
