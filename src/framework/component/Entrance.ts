/** Brings its node in as the screen opens: from above, from below, or popping up. It can be tapped from the first frame. */
import type { Point } from '../../engine/core/geometry.ts';
import { Component } from '../../engine/scene/Component.ts';
import { tween } from '../../engine/scene/Tween.ts';

export class Entrance extends Component {
  way: 'drop' | 'rise' | 'pop' = 'drop';
  /** Seconds before it begins to move. */
  delay = 0;
  /** How far away a drop or rise begins. */
  reach = 160;

  override start(): void {
    if (this.way === 'pop') this.pop();
    else this.slide(this.way === 'drop' ? this.reach : -this.reach);
  }

  /** Moves by steps, so that whoever else places the node meanwhile is not overruled. */
  private slide(from: number): void {
    const { node } = this;
    const gap = { left: 0 };
    let before = 0;
    const put = () => {
      node.y += gap.left - before;
      before = gap.left;
      node.touchArea = gap.left ? reaching(node.box, gap.left) : undefined;
    };
    gap.left = from;
    put();
    tween(gap, node).delay(this.delay).to(0.3, { left: 0 }, { ease: 'backOut', onStep: put }).start();
  }

  private pop(): void {
    const { node } = this;
    const { scale } = node;
    node.scale = scale * 0.6;
    node.opacity = 0;
    node.tween().delay(this.delay).to(0.25, { scale, opacity: 255 }, { ease: 'backOut' }).start();
  }
}

/** The node's box, stretched back over the place that it is on its way to. */
function reaching(
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  gap: number,
): Point[] {
  const [low, high] = [Math.min(y, y - gap), Math.max(y, y - gap) + height];
  return [
    { x, y: low },
    { x: x + width, y: low },
    { x: x + width, y: high },
    { x, y: high },
  ];
}
