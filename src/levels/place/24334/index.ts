import { effect, itemsOf, type PlaceListOptions, say } from '../../../common/place/index.ts';

/** Zero degrees in two kitchens. */
export default {
  items: {
    ...itemsOf('north', 53, 38, 48, 43, 52, 47, 36, 51, 46, 41),
    ...itemsOf('south', 37, 50, 45, 40, 42, 49, 44, 39, 35, 34),
  },
  closing: [effect('phone'), say('call')],
} satisfies PlaceListOptions;
