/** How machines show the next move: what is meant beats, and a way is dotted. */
import type { Point } from '../../engine/core/geometry.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';

/** Four beats of everything that the next move needs. */
export function beat(nodes: readonly Node[] = []): void {
  for (const node of nodes) {
    const pulse = node.tween().to(0.25, { scale: 1.3 }).to(0.25, { scale: 1 });
    node.tween().repeat(pulse, 4).start();
  }
}

/** Dots a way for some seconds, drawn by the graphics of a node. */
export function dotWay(node: Node | undefined, way: readonly XY[] = [], colour = '#FFFFFF', seconds = 4): void {
  const pen = node?.get(Graphics);
  if (!node || !pen) return;
  pen.clear();
  for (const { x, y } of dots(way)) pen.ellipse(x, y, 7).fill(colour);
  node.after(seconds, () => pen.clear());
}

/** Points at even distances along a way. */
function dots(way: readonly XY[], every = 30): Point[] {
  return way.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = way[i] ?? [x, y];
    const count = Math.max(Math.round(Math.hypot(x - fromX, y - fromY) / every), 1);
    return Array.from({ length: count }, (_, k) => {
      const share = (k + 1) / count;
      return { x: fromX + (x - fromX) * share, y: fromY + (y - fromY) * share };
    });
  });
}
