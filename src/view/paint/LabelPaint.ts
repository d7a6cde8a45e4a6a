/** Draws a label: the picture of its text, placed by its alignment. */
import { Sprite, Texture } from 'pixi.js';
import { Label } from '../../engine/parts/Label.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Lettering, Letters } from '../Lettering.ts';
import type { Paint, Studio } from './Paint.ts';

/** Texts of enlarged nodes are painted finer, up to this. */
const MOST_ZOOM = 2;

export class LabelPaint implements Paint {
  readonly object = new Sprite();
  stretchX = 1;
  stretchY = 1;
  private letters: Letters | undefined;

  constructor(private readonly studio: Studio) {}

  /** Painted before its font was there. */
  get isDraft(): boolean {
    return this.letters?.isDraft ?? false;
  }

  update(node: Node): void {
    const { drawn } = node;
    const { object, letters: before, studio } = this;
    this.letters = lettersOf(node, studio.lettering);
    if (this.letters && drawn instanceof Label) {
      const { texture, density, rim, width, height } = this.letters;
      const { align, verticalAlign } = drawn.style;
      const { box } = node;
      const across = { left: 0, center: 0.5, right: 1 }[align];
      const down = { top: 0, middle: 0.5, bottom: 1 }[verticalAlign];
      const left = box.x + (box.width - width) * across - rim;
      const top = -box.y - box.height + (box.height - height) * down - rim;
      object.texture = texture;
      object.anchor.set((-left * density) / texture.width, (-top * density) / texture.height);
      this.stretchX = this.stretchY = 1 / density;
    } else object.texture = Texture.EMPTY;
    if (before) studio.lettering.drop(before);
  }

  destroy(): void {
    this.object.destroy();
    if (this.letters) this.studio.lettering.drop(this.letters);
  }
}

/** The painted text of a label; nothing when it has none. */
export function lettersOf(node: Node, lettering: Lettering): Letters | undefined {
  const { drawn } = node;
  if (!(drawn instanceof Label) || !drawn.lines.lines.some((line) => line.trim())) return undefined;
  return lettering.take(drawn.lines, drawn.style, zoomOf(node));
}

/** In steps of halves, so that labels on nearly the same scale can share their picture. */
function zoomOf(node: Node): number {
  const { a, b } = node.worldMatrix();
  return Math.min(Math.max(Math.ceil(Math.hypot(a, b) * 2 - 0.1) / 2, 1), MOST_ZOOM);
}
