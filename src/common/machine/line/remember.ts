/** A scene that can be laid out again: everything goes back to where it stood before anybody touched it. */
import type { Node } from '../../../engine/scene/Node.ts';
import { Solid } from './Solid.ts';

/** Looks at a scene as it is; the function returned makes it so again, and takes its things out of the physics. */
export function remember(scene: Node): () => void {
  const seen = scene.named().map((node) => {
    const { x, y, angle, opacity, scaleX, scaleY, active } = node;
    return { node, was: { x, y, angle, opacity, scaleX, scaleY, active } };
  });
  return () => {
    scene.walk((one) => one.get(Solid)?.leave());
    for (const { node, was } of seen) {
      node.stopTweens();
      Object.assign(node, was);
    }
  };
}
