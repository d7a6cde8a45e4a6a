/** Cuts what a node and its children show to the outline of its mask. */
import { type Container, Graphics } from 'pixi.js';
import type { Point } from '../../engine/core/geometry.ts';
import type { Mask } from '../../engine/parts/Mask.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Studio } from './Paint.ts';

/** Reaches beyond every window. */
const FAR = 10_000;

export class MaskPaint {
  private readonly outline = new Graphics();

  constructor(
    private readonly box: Container,
    private readonly studio: Studio,
  ) {
    box.addChildAt(this.outline, 0);
  }

  update(node: Node, mask: Mask): void {
    const { outline } = this;
    const cutsHoles = mask.inverted && this.studio.cutsPaths;
    const reach = cutsHoles ? FAR : 0;
    // a mask without any outline hides everything; without any path it would hide nothing
    outline.clear().poly([-reach, -reach, reach, -reach, reach, reach, -reach, reach]).fill(0xffffff);
    for (const corners of outlinesOf(node, mask)) {
      // a path that runs the other way cuts a hole
      if (cutsHoles && areaOf(corners) < 0) corners.reverse();
      outline.poly(corners.map(({ x, y }) => ({ x, y: -y }))).fill(0xffffff);
    }
    this.box.setMask({ mask: outline, inverse: mask.inverted && !cutsHoles });
  }

  destroy(): void {
    this.box.mask = null;
    this.outline.destroy(true);
  }
}

function outlinesOf(node: Node, mask: Mask): Point[][] {
  if (mask.shape === 'polygon') return mask.polygons.filter(({ length }) => length > 2).map((corners) => [...corners]);
  const { x, y, width, height } = node.box;
  if (width <= 0 || height <= 0) return [];
  const isRound = mask.shape === 'ellipse';
  const across = isRound ? width / 2 : Math.min(mask.radius, width / 2, height / 2);
  const up = isRound ? height / 2 : across;
  return [
    [
      ...corner(x + width - across, y + height - up, across, up, 0),
      ...corner(x + across, y + height - up, across, up, 1),
      ...corner(x + across, y + up, across, up, 2),
      ...corner(x + width - across, y + up, across, up, 3),
    ],
  ];
}

/** A quarter of an ellipse around (x, y), counter-clockwise from the given quarter turn; one point when it has no size. */
function corner(x: number, y: number, across: number, up: number, quarter: number): Point[] {
  const steps = Math.ceil(Math.sqrt(Math.max(across, up)) * 1.5);
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((quarter + (steps && i / steps)) * Math.PI) / 2;
    return { x: x + Math.cos(angle) * across, y: y + Math.sin(angle) * up };
  });
}

/** Twice the area, negative for corners given clockwise. */
function areaOf(corners: readonly Point[]): number {
  return corners.reduce((sum, { x, y }, i) => {
    const next = corners[(i + 1) % corners.length] ?? { x, y };
    return sum + x * next.y - next.x * y;
  }, 0);
}
