/** Draws a figure: one picture for each slot, moved every frame and never made anew. */
import { Container, Sprite, Texture } from 'pixi.js';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Paint, Studio } from './Paint.ts';

export class FigurePaint implements Paint {
  readonly object = new Container<Sprite>();
  readonly stretchX = 1;
  readonly stretchY = 1;

  constructor(private readonly studio: Studio) {}

  update(node: Node): void {
    // The live list of the container, not a copy; the loop at the end relies on seeing it shrink.
    const { children } = this.object;
    const poses = node.drawn instanceof Skeleton ? node.drawn.poses : [];
    for (const [i, { picture, x, y, angle, scaleX, scaleY, alpha }] of poses.entries()) {
      const sprite = children[i] ?? this.object.addChild(new Sprite());
      sprite.alpha = alpha;
      if (!picture) {
        // An empty slot keeps its sprite, so that later poses still meet the sprite of their own
        // index.
        sprite.texture = Texture.EMPTY;
        continue;
      }
      const { w, h, width, height, origin } = picture.entry;
      const texture = this.studio.pages.textureOf(picture) ?? Texture.EMPTY;
      if (sprite.texture !== texture) {
        sprite.texture = texture;
        // Origins count from the bottom, anchors from the top: 0.85 becomes 0.15.
        sprite.anchor.set(origin?.x ?? 0.5, 1 - (origin?.y ?? 0.5));
      }
      sprite.position.set(x, -y);
      sprite.rotation = (-angle * Math.PI) / 180;
      // Brings page pixels back to design units: an arm 60 pixels wide for 40 units is scaled by
      // two thirds.
      sprite.scale.set((scaleX * width) / w, (scaleY * height) / h);
    }
    // Removes sprites beyond the poses, and all of them when the node draws no skeleton.
    while (children.length > poses.length) children.at(-1)?.destroy();
  }

  destroy(): void {
    this.object.destroy({ children: true });
  }
}
