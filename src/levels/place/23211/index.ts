import { cutTo, itemsOf, type PlaceListOptions, say } from '../../../common/place/index.ts';

/** The cards have dealt five roles, and none fits. */
export default {
  items: {
    ...itemsOf('node_1', 1, 2, 3, 4),
    ...itemsOf('node_2', 5, 6, 7, 8),
    ...itemsOf('node_3', 9, 10, 11),
    ...itemsOf('node_4', 12, 13, 14, 15),
    ...itemsOf('node_5', 16, 17, 18),
  },
  closing: [cutTo('court'), say('case')],
} satisfies PlaceListOptions;
