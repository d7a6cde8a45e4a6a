/** Draws sprites: as they are, stretched in nine parts, filled by a share, or a stand-in for a picture that does not exist. */
import { Container, Graphics, NineSliceSprite, Sprite as PixiSprite, Texture } from 'pixi.js';
import { Sprite, shareOf } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { NodePicture } from '../NodePicture.ts';
import type { Paint, Studio } from './Paint.ts';

/** The texture that a sprite shows, and how many of its pixels make a design unit. */
function shownBy(node: Node, { pages }: Studio): { texture: Texture; density: number } {
  const picture = node.drawn instanceof Sprite ? node.drawn.picture : undefined;
  if (picture && 'entry' in picture) {
    // Pixels of the picture by its design width: w 200 for a width of 100 gives density 2.
    const { w, width } = picture.entry;
    return { texture: pages.textureOf(picture) ?? Texture.EMPTY, density: w / width };
  }
  return { texture: picture instanceof NodePicture ? picture.texture : Texture.EMPTY, density: 1 };
}

export class PlainPicture implements Paint {
  readonly object = new PixiSprite();
  stretchX = 1;
  stretchY = 1;

  constructor(private readonly studio: Studio) {}

  update(node: Node): void {
    const { texture } = shownBy(node, this.studio);
    this.object.texture = texture;
    // The node counts its anchor from the bottom, the sprite from the top: 0.25 becomes 0.75.
    this.object.anchor.set(node.anchorX, 1 - node.anchorY);
    // A texture 200 pixels wide on a node 100 units wide gives 0.5.
    this.stretchX = node.width / texture.width;
    this.stretchY = node.height / texture.height;
  }

  destroy(): void {
    // Destroyed without options, so the texture stays alive for others that show it.
    this.object.destroy();
  }
}

export class SlicedPicture implements Paint {
  readonly object = new NineSliceSprite(Texture.EMPTY);
  stretchX = 1;
  stretchY = 1;

  constructor(private readonly studio: Studio) {}

  update(node: Node): void {
    const { object } = this;
    const { texture, density } = shownBy(node, this.studio);
    const { left = 0, top = 0, right = 0, bottom = 0 } = (node.drawn instanceof Sprite && node.drawn.borders) || {};
    object.texture = texture;
    // Borders and size are set in texture pixels and shrunk together by the stretch below. With
    // density 2, a border of 10 on a node 300 wide becomes 20 of 600, and shows as 10 of 300
    // again, so corners keep their design size while the middle stretches.
    object.leftWidth = left * density;
    object.topHeight = top * density;
    object.rightWidth = right * density;
    object.bottomHeight = bottom * density;
    object.width = node.width * density;
    object.height = node.height * density;
    object.anchor.set(node.anchorX, 1 - node.anchorY);
    this.stretchX = this.stretchY = 1 / density;
  }

  destroy(): void {
    this.object.destroy();
  }
}

/** A picture of which only a part shows, cut out by a mask. */
export class FilledPicture implements Paint {
  readonly object = new Container();
  readonly stretchX = 1;
  readonly stretchY = 1;
  private readonly shown = new Graphics();
  private picture: PlainPicture | SlicedPicture | undefined;

  constructor(private readonly studio: Studio) {
    this.object.addChild(this.shown);
    // The mask is also a child, so it moves, turns and scales with the picture it cuts.
    this.object.mask = this.shown;
  }

  update(node: Node): void {
    const { drawn } = node;
    if (!(drawn instanceof Sprite) || !drawn.fill) return;
    const kind = drawn.borders ? SlicedPicture : PlainPicture;
    // The inner picture is replaced only when borders appear or vanish; otherwise the same one is
    // updated.
    if (!(this.picture instanceof kind)) {
      this.picture?.destroy();
      this.picture = new kind(this.studio);
      this.object.addChild(this.picture.object);
    }
    this.picture.update(node);
    // The mask is drawn in design units, so only the inner picture takes the stretch, and this
    // paint reports 1 for itself.
    this.picture.object.scale.set(this.picture.stretchX, this.picture.stretchY);
    const { x, y, width, height } = node.box;
    // The shares come as a flat list, x at even places and y at odd ones, measured from the lower
    // left corner. In a box with y -50 and height 100, a share of 0.5 lands at 50 - 50 = 0.
    const corners = shareOf(drawn.fill).map((value, i) => (i % 2 ? -y - height * value : x + width * value));
    this.shown.clear().poly(corners).fill(0xffffff);
  }

  destroy(): void {
    this.picture?.destroy();
    // The mask is let go before its graphic is destroyed, so the container does not hold on to a
    // dead one.
    this.object.mask = null;
    this.shown.destroy(true);
    this.object.destroy();
  }
}

/** A pale card with a rim, so that the thing can still be seen, touched and reported. */
export class StandIn implements Paint {
  readonly object = new Graphics();
  readonly stretchX = 1;
  readonly stretchY = 1;

  update(node: Node): void {
    const { x, y, width, height } = node.box;
    const rim = Math.min(4, width / 4, height / 4);
    this.object.clear();
    // Comes after the clearing, so a node that shrank to nothing loses its old card too.
    if (width <= 0 || height <= 0) return;
    // A stroke lies half on each side of its outline, so the card is drawn in by half a rim: at
    // width 100 it is 96 wide from x + 2, and the rim ends at the box.
    this.object
      .roundRect(x + rim / 2, -y - height + rim / 2, width - rim, height - rim, Math.min(16, width / 4, height / 4))
      .fill({ color: '#FFF6E5', alpha: 0.7 })
      .stroke({ color: '#3D2436', alpha: 0.45, width: rim });
  }

  destroy(): void {
    this.object.destroy(true);
  }
}
