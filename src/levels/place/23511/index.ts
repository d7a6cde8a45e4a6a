import {
  bump,
  change,
  cutTo,
  effect,
  hit,
  type Placed,
  PlaceListLevel,
  type PlaceListOptions,
  pause,
  show,
} from '../../../common/place/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

/** Seconds between two looks at what is in hand. */
const LOOKS = 0.05;

/** Half of the lanterns burn: somebody may yet be frightened. */
const hopes = change('hoping', (node) => {
  const lanterns = node.parent?.children.filter(({ key, active }) => key.startsWith('lamp') && active) ?? [];
  if (node.active || lanterns.length < 5) return;
  node.active = true;
  for (const other of node.parent?.children ?? []) if (other.key === 'nian') other.active = false;
});

/** With every custom that wakes a lantern is lit, and whoever waits to be frightened jumps with hope. */
export const options: PlaceListOptions = {
  items: Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((id): [number, Placed] => [
      id,
      { runs: [show(`lamp${id}`, 0.3), hopes, bump('nian'), bump('hoping')] },
    ]),
  ),
  hit: hit.boxes,
  closing: [effect('boom'), show('yanwu'), pause(0.4), cutTo('caught'), effect('cheer'), pause(1.2)],
};

/** On the cards there are parcels with new names; the old thing is only seen in hand. */
export default class Level23511 extends PlaceListLevel {
  override options = options;

  override onLevelReady(): void {
    super.onLevelReady();
    this.unwrap();
  }

  private unwrap(): void {
    for (const piece of this.dict.moveLayer?.children ?? []) {
      const tool = this.dict[`tool${piece.data.targetId}`];
      const inside = tool?.get(Sprite);
      if (!tool || !inside || piece.data.isOpen) continue;
      piece.data.isOpen = true;
      piece.get(Sprite)?.show(inside);
      const share = piece.width / Math.max(tool.width, tool.height, 1);
      piece.setSize(tool.width * share, tool.height * share);
    }
    this.node.after(LOOKS, () => this.unwrap());
  }
}
