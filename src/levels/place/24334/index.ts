import { cutTo, effect, itemsOf, type PlaceListOptions, pause } from '../../../common/place/index.ts';

/** The numbers over the doors say who wears a coat at table and who eats ice; in the end each stands in the other one's dark kitchen. */
export default {
  items: {
    ...itemsOf('north', 53, 38, 48, 43, 52, 47, 36, 51, 46, 41),
    ...itemsOf('south', 37, 50, 45, 40, 42, 49, 44, 39, 35, 34),
  },
  closing: [effect('phone'), cutTo('dark'), pause(0.6)],
} satisfies PlaceListOptions;
