import { cutTo, effect, hit, itemsOf, moveTo, type PlaceListOptions, together } from '../../../common/place/index.ts';

/** Eleven groups wait for a young man with two free hands; then he may go home, and they come along. */
export default {
  items: itemsOf({}, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 41),
  hit: hit.anchor,
  closing: [effect('steps'), together(moveTo('xia', { y: 60, scale: 0.3 }, 0.9)), cutTo('morning')],
} satisfies PlaceListOptions;
