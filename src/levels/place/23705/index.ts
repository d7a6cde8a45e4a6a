import { cutTo, effect, hit, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** Ten stalls that cannot open, and two coins that last until noon: for one balloon, and a shoelace to hold it by. */
export default {
  items: itemsOf({}, 27, 28, 29, 30, 31, 32, 33, 34, 35, 36),
  hit: hit.boxes,
  closing: [cutTo('sky'), effect('applause')],
} satisfies PlaceListOptions;
