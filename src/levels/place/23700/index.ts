import { cutTo, hit, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** Interior design gets up and works. */
export default {
  items: itemsOf({}, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15),
  hit: hit.anchor,
  closing: [cutTo('yard', 0.4)],
} satisfies PlaceListOptions;
