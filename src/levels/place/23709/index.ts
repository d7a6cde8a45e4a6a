import { cutTo, effect, itemsOf, type PlaceListOptions, say } from '../../../common/place/index.ts';

/** The same two on the same sofa, with and without her. */
export default {
  items: {
    ...itemsOf({ who: 'node_1', onto: 'left', hold: 2 }, 15, 17, 18, 24, 22, 20),
    ...itemsOf({ who: 'node_2', onto: 'left', hold: 2 }, 14, 16, 21, 23, 19),
    ...itemsOf({ who: 'node_3', onto: 'right', hold: 2 }, 2, 10, 12, 11, 5),
    ...itemsOf({ who: 'node_4', onto: 'right', hold: 2 }, 1, 7, 6, 8, 3, 4),
  },
  closing: [effect('phone'), say('call'), cutTo('call', 0.3)],
} satisfies PlaceListOptions;
