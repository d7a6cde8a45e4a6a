/** Cuts what a node and its children show to the outline of its mask. */
import { type Container, Graphics } from 'pixi.js';
import type { Point } from '../../engine/core/geometry.ts';
import type { Mask } from '../../engine/parts/Mask.ts';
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

  update(mask: Mask): void {
    const { outline } = this;
    const cutsHoles = mask.inverted && this.studio.cutsPaths;
    const reach = cutsHoles ? FAR : 0;
    // a mask without any outline hides everything; without any path it would hide nothing
    outline.clear().poly([-reach, -reach, reach, -reach, reach, reach, -reach, reach]).fill(0xffffff);
    for (const corners of mask.outlines) {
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

/** Twice the area, negative for corners given clockwise. */
function areaOf(corners: readonly Point[]): number {
  return corners.reduce((sum, { x, y }, i) => {
    const next = corners[(i + 1) % corners.length] ?? { x, y };
    return sum + x * next.y - next.x * y;
  }, 0);
}
