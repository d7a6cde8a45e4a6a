/** Cards slide in from the side to which the player turns the page; the first time they pop up one after another. */
import type { Node } from '../../../engine/scene/Node.ts';
import { tween } from '../../../engine/scene/Tween.ts';

const WAY = 80;
const places = new WeakMap<Node, { x: number }[]>();
const pages = new WeakMap<Node, number>();

export function turnCards(list: Node, page: number): void {
  const home = places.get(list) ?? list.children.map(({ x }) => ({ x }));
  places.set(list, home);
  const before = pages.get(list);
  pages.set(list, page);
  list.children.forEach((card, i) => {
    const x = home[i]?.x ?? card.x;
    card.stopTweens();
    card.scale = 1;
    if (before === page) {
      card.x = x;
      card.opacity = 255;
    } else if (before === undefined) {
      card.scale = 0.85;
      card.opacity = 0;
      tween(card, card)
        .delay(0.04 * i)
        .to(0.25, { scale: 1, opacity: 255 }, { ease: 'backOut' })
        .start();
    } else {
      card.x = x + (page > before ? WAY : -WAY);
      card.opacity = 80;
      tween(card, card).to(0.15, { x, opacity: 255 }, { ease: 'quadOut' }).start();
    }
  });
}
