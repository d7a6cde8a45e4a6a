/** What is afloat leans to one side: all of it turns round the keel. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';

export class Keel {
  /** Where everything is while the ship lies level. */
  private readonly home = new Map<Node, Point>();

  constructor(private readonly at: Point) {}

  /** In degrees; below 0 the right side lies deeper. */
  lean(afloat: readonly Node[], angle: number): void {
    const turn = (angle * Math.PI) / 180;
    const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
    for (const node of afloat) {
      const home = this.home.get(node) ?? { x: node.x, y: node.y };
      this.home.set(node, home);
      const [x, y] = [home.x - this.at.x, home.y - this.at.y];
      const place = { x: this.at.x + x * cos - y * sin, y: this.at.y + x * sin + y * cos };
      node
        .tween()
        .to(0.4, { ...place, angle }, { ease: 'backOut' })
        .start();
    }
  }
}
