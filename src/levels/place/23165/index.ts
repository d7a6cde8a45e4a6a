import { itemsOf, type PlaceListOptions, say, show } from '../../../common/place/index.ts';

/** Four people of one name. The thumb on each parcel tells whose it is. */
export default {
  items: {
    ...itemsOf('node_1', 1, 2, 3, 4, 5),
    ...itemsOf('node_2', 6, 7, 8, 9, 10),
    ...itemsOf('node_3', 11, 12, 13, 14),
    ...itemsOf('node_4', 15, 16, 17, 18),
  },
  closing: [show('coat', 0.3), say('coat')],
} satisfies PlaceListOptions;
