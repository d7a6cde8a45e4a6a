import { cutTo, effect, hide, itemsOf, type PlaceListOptions, pause, show } from '../../../common/place/index.ts';

/** First the three volunteers, then their luggage, by what each has volunteered for: to carry, to lie down, to speak; when the fog lifts, the others are there already. */
export default {
  before: [['1', '2', '3']],
  items: {
    1: { onto: 'touch_1', runs: [show('node_1'), hide(['rope', 'motto'])] },
    2: { onto: 'touch_2', runs: [show('node_2'), hide(['rope', 'motto'])] },
    3: { onto: 'touch_3', runs: [show('node_3'), hide(['rope', 'motto'])] },
    ...itemsOf('node_1', 36, 37, 38, 39, 41),
    ...itemsOf('node_2', 46, 47, 48, 49, 50),
    ...itemsOf('node_3', 42, 43, 44, 45),
    40: { who: 'node_3', hold: 4 },
  },
  closing: [effect('breeze'), hide(['fog', 'pines', 'behind', '1', '2', '3'], 0.5), pause(0.2), cutTo('clear')],
} satisfies PlaceListOptions;
