import type { Hit } from '../../../common/hands/hit.ts';
import { cutTo, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** Room of a finger around what is drawn. */
const FINGER = 33;

/** The nearest thing takes it, as it is drawn with its decoration on. */
const nearest: Hit = (card, place) => {
  const { x, y } = card.toWorld();
  const things = place.parent?.children.filter(({ key }) => key.startsWith('part_')) ?? [];
  const [first] = things
    .map((thing) => {
      const box = thing.worldBox();
      const [across, up] = [Math.abs(x - box.x - box.width / 2), Math.abs(y - box.y - box.height / 2)];
      const far = Math.max(across - box.width / 2, up - box.height / 2, 0);
      return { key: thing.key, far, middle: Math.hypot(across, up) };
    })
    .sort((a, b) => a.far - b.far || a.middle - b.middle);
  return first?.key === `part_${place.key}` && first.far < FINGER;
};

/** Interior design gets up and works. */
export default {
  items: itemsOf({}, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15),
  hit: nearest,
  closing: [cutTo('yard', 0.4)],
} satisfies PlaceListOptions;
