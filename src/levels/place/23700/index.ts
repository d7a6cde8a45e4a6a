import { hit, type Placed, type PlaceListOptions, say, show } from '../../../common/place/index.ts';

/** Interior design gets up and works. */
export default {
  items: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15].map((id): [number, Placed] => [id, {}])),
  hit: hit.boxes,
  closing: [show('mats', 0.3), say('mats')],
} satisfies PlaceListOptions;
