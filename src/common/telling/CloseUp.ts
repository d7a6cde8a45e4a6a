/** A picture that is looked at from near: it grows when it is shown, and a shadow of it shrinks when it is put away. */
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import { cloneNode } from '../../engine/scene/clone.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** Opacity of the dark before the picture. */
const DIM = 168;
const GROWS = 0.3;
const SHRINKS = 0.3;
const FAR = 0.55;

export class CloseUp extends Component {
  /** The first thing shown in it. */
  get picture(): Node | undefined {
    return this.near?.children.find((one) => one.activeInTree && one.get(Sprite));
  }

  get isWhole(): boolean {
    return !this.near || this.near.scale === 1;
  }

  private get near(): Node | undefined {
    return this.node.children[1];
  }

  override onEnable(): void {
    const [dim, near] = this.node.children;
    if (!dim || !near) return;
    dim.opacity = 0;
    dim.tween().to(GROWS, { opacity: DIM }).start();
    near.stopTweens();
    near.scale = FAR;
    near.tween().to(GROWS, { scale: 1 }, { ease: 'backOut' }).start();
  }

  override onDisable(): void {
    const { parent } = this.node;
    if (!parent?.activeInTree || !this.node.isValid || this.node.active) return;
    const shadow = cloneNode(this.node);
    const own = shadow.get(CloseUp);
    if (own) shadow.removeComponent(own);
    shadow.isInner = true;
    shadow.data.isShadow = true;
    shadow.blocksTouch = false;
    const [dim, near] = shadow.children;
    dim?.tween().to(SHRINKS, { opacity: 0 }).start();
    near?.tween().to(SHRINKS, { scale: FAR, opacity: 0 }, { ease: 'quadIn' }).start();
    shadow.active = true;
    parent.addChild(shadow);
    shadow.after(SHRINKS, () => shadow.destroy());
  }
}

const closeUpAround = (thing: Node): CloseUp | undefined => {
  for (let around = thing.parent; around; around = around.parent) {
    const found = around.get(CloseUp);
    if (found) return found;
  }
  return undefined;
};

/** Whether this is a part of something that is looked at from near. */
export const isNear = (thing: Node): boolean => closeUpAround(thing) !== undefined;

/** Whether it is still on its way to its size. */
export const isGrowing = (thing: Node): boolean => closeUpAround(thing)?.isWhole === false;

/** Whether this is what still shrinks of something that was put away. */
export const isShadow = ({ data }: Node): boolean => data.isShadow === true;
