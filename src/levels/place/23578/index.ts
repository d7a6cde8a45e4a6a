import { cutTo, effect, hit, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** Arrivals: whoever is met falls into somebody's arms, without a word. */
export default {
  items: itemsOf({}, 25, 32, 31, 30, 36, 28, 38, 33, 29, 27, 34, 35),
  hit: hit.boxes,
  closing: [effect('creak'), cutTo('night')],
} satisfies PlaceListOptions;
