/** One node of the scene graph on the screen: its place, its look, the order of its children, and what paints it. */
import { Container } from 'pixi.js';
import { Graphics } from '../engine/parts/Graphics.ts';
import { Label } from '../engine/parts/Label.ts';
import { Mask } from '../engine/parts/Mask.ts';
import { Skeleton } from '../engine/parts/Skeleton.ts';
import { Sprite } from '../engine/parts/Sprite.ts';
import { Change, type Node } from '../engine/scene/Node.ts';
import { FigurePaint } from './paint/FigurePaint.ts';
import { LabelPaint } from './paint/LabelPaint.ts';
import { MaskPaint } from './paint/MaskPaint.ts';
import type { Paint, PaintClass, Studio } from './paint/Paint.ts';
import { FilledPicture, PlainPicture, SlicedPicture, StandIn } from './paint/pictures.ts';
import { ShapePaint } from './paint/ShapePaint.ts';

const RAD = Math.PI / 180;

/** Finds the view of a node, made now if there is none yet. */
export type ViewOf = (node: Node) => NodeView;

export class NodeView {
  /** What is painted, as long as the node shows nothing else; then a box around that, the mask and the children. */
  box: Container;
  private paint: Paint | undefined;
  private mask: MaskPaint | undefined;
  /** What changed while nobody could see it is painted when it shows. */
  private stale = true;

  constructor(
    readonly node: Node,
    private readonly studio: Studio,
  ) {
    const kind = paintFor(node);
    this.paint = kind && new kind(studio);
    this.box = this.paint?.object ?? new Container();
  }

  /** Takes over what changed on the node. */
  take(changes: number, viewOf: ViewOf): void {
    const { node } = this;
    if (changes & Change.place) this.place();
    if (changes & Change.part) {
      this.stale = true;
      if (node.activeInTree) this.repaint();
    }
    if (changes & Change.look) this.look();
    if (changes & Change.children) this.order(viewOf);
    if (changes & Change.active) {
      this.box.visible = node.active;
      if (node.activeInTree) this.wake(viewOf);
    }
  }

  /** Paints again what had to do without its font. */
  fontsArrived(): void {
    if (this.paint instanceof LabelPaint && this.paint.isDraft) this.repaint();
  }

  /** Paints texts again for a screen of another density. */
  densityChanged(): void {
    if (this.paint instanceof LabelPaint) this.repaint();
  }

  destroy(): void {
    this.mask?.destroy();
    this.paint?.destroy();
    if (!this.box.destroyed) this.box.destroy();
  }

  private get isBoxed(): boolean {
    return this.box !== this.paint?.object;
  }

  /** Runs for everything that moves, in every frame. */
  private place(): void {
    const { node, box, paint } = this;
    const isBare = paint !== undefined && paint.object === box;
    box.position.set(node.x, -node.y);
    box.rotation = -node.angle * RAD;
    box.scale.set(node.scaleX * (isBare ? paint.stretchX : 1), node.scaleY * (isBare ? paint.stretchY : 1));
    if (!isBare) paint?.object.scale.set(paint.stretchX, paint.stretchY);
  }

  private look(): void {
    this.box.alpha = this.node.opacity / 255;
    if (this.paint) this.paint.object.tint = this.node.tint;
  }

  private order(viewOf: ViewOf): void {
    const { node } = this;
    if (node.children.length) this.wrap();
    const { box } = this;
    let at = (this.paint ? 1 : 0) + (this.mask ? 1 : 0);
    for (const child of node.inDrawingOrder) {
      const view = viewOf(child);
      const isNew = view.box.parent !== box;
      if (box.children[at] !== view.box) box.addChildAt(view.box, at);
      if (isNew && child.activeInTree) view.wake(viewOf);
      at++;
    }
  }

  /** Paints what lies below and shows now, unless its own turn comes anyway. */
  private wake(viewOf: ViewOf): void {
    if (this.stale && !(this.node.changes & Change.part)) this.repaint();
    for (const child of this.node.children) if (child.active) viewOf(child).wake(viewOf);
  }

  private repaint(): void {
    const { node, studio } = this;
    this.stale = false;
    const kind = paintFor(node);
    if (!kind || !(this.paint instanceof kind)) this.show(kind && new kind(studio));
    this.paint?.update(node);

    const mask = node.clip instanceof Mask ? node.clip : undefined;
    if (mask) {
      this.wrap();
      this.mask ??= new MaskPaint(this.box, studio);
      this.mask.update(mask);
    } else {
      this.mask?.destroy();
      this.mask = undefined;
    }
    if (this.paint && this.isBoxed) this.paint.object.scale.set(this.paint.stretchX, this.paint.stretchY);
    else this.place();
  }

  /** Puts another paint in the place of the one before. */
  private show(paint: Paint | undefined): void {
    const { paint: before, isBoxed } = this;
    if (!before && !paint) return;
    this.paint = paint;
    if (isBoxed) {
      if (paint) this.box.addChildAt(paint.object, 0);
    } else this.become(paint?.object ?? new Container());
    before?.destroy();
    this.look();
  }

  /** Gives the node a box of its own, once there is more in it than what is painted. */
  private wrap(): void {
    const { paint, isBoxed } = this;
    if (isBoxed || !paint) return;
    this.become(new Container());
    const { object } = paint;
    object.position.set(0);
    object.rotation = 0;
    object.alpha = 1;
    object.visible = true;
    object.scale.set(paint.stretchX, paint.stretchY);
    this.box.addChild(object);
    this.place();
    this.look();
  }

  private become(box: Container): void {
    const { parent } = this.box;
    if (parent) {
      parent.addChildAt(box, parent.getChildIndex(this.box));
      parent.removeChild(this.box);
    }
    box.visible = this.node.active;
    this.box = box;
  }
}

function paintFor({ drawn }: Node): PaintClass | undefined {
  if (!drawn?.enabled) return undefined;
  if (drawn instanceof Sprite) {
    if (drawn.missing) return StandIn;
    if (!drawn.picture) return undefined;
    if (drawn.fill && drawn.fill.share < 1) return FilledPicture;
    return drawn.borders ? SlicedPicture : PlainPicture;
  }
  if (drawn instanceof Label) return LabelPaint;
  if (drawn instanceof Skeleton) return drawn.missing ? StandIn : FigurePaint;
  return drawn instanceof Graphics ? ShapePaint : undefined;
}
