import { bump, cutTo, effect, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** A wedding across a road; next spring somebody stands between the two. */
export default {
  items: {
    ...itemsOf({ onto: 'bride' }, 27, 31, 21),
    ...itemsOf({ onto: 'groom' }, 28, 30, 29),
    ...itemsOf({ onto: 'road' }, 20, 22, 23, 24, 25, 26, 32, 33, 35),
  },
  closing: [cutTo('next', 0.4), effect('pop'), bump('sapling')],
} satisfies PlaceListOptions;
