/** How popups come and go: the panel pops up over a mask that darkens the screen. */
import { Drawable } from '../../engine/parts/Drawable.ts';
import type { Node } from '../../engine/scene/Node.ts';

const GONE = 0.12;

/** Moves `mask` and `content` of a popup that was just added. Popups without `content` bring their own way in. */
export function appear(popup: Node): void {
  const { mask, content } = partsOf(popup);
  if (mask) {
    const { opacity } = mask;
    mask.opacity = 0;
    mask.tween().to(0.15, { opacity }).start();
  }
  if (!content) return;
  const { scale } = content;
  content.scale = scale * 0.6;
  content.opacity = 0;
  content.tween().to(0.25, { scale }, { ease: 'backOut' }).start();
  content.tween().to(0.1, { opacity: 255 }).start();
}

/** Whether the player can still use the popup. */
export const isOpen = (popup: Node): boolean => popup.isValid && !popup.data.isLeaving;

/** Ends a popup at once for the game; its picture takes a moment to go, and catches the second tap of a hasty finger. */
export function leave(popup: Node): void {
  if (!isOpen(popup)) return;
  popup.data.isLeaving = true;
  for (const component of popup.components) if (!(component instanceof Drawable)) component.enabled = false;
  const { mask, content = popup.child('root') } = partsOf(popup);
  if (!content) {
    popup.destroy();
    return;
  }
  popup.name = `${popup.name} (closed)`;
  popup.walk((node) => {
    node.off();
    node.blocksTouch = node === mask;
    node.stopTweens();
  });
  content
    .tween()
    .to(GONE, { scaleX: content.scaleX * 0.8, scaleY: content.scaleY * 0.8, opacity: 0 }, { ease: 'quadIn' })
    .start();
  mask?.tween().to(GONE, { opacity: 0 }).start();
  popup.after(GONE, () => popup.destroy());
}

const partsOf = (popup: Node) => ({ mask: popup.child('mask'), content: popup.child('content') });
