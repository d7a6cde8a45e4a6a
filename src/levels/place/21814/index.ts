import { cutTo, effect, hide, itemsOf, type PlaceListOptions, pause, show } from '../../../common/place/index.ts';

/** First the three volunteers, then their luggage, by what each has volunteered for: to carry, to lie down, to speak; when the fog lifts, the others are there already. */
export default {
  before: [['1', '2', '3']],
  items: {
    1: { onto: 'touch_1', runs: [show('node_1'), hide(['rope', 'motto'])] },
    2: { onto: 'touch_2', runs: [show('node_2'), hide(['rope', 'motto'])] },
    3: { onto: 'touch_3', runs: [show('node_3'), hide(['rope', 'motto'])] },
    ...itemsOf('node_1', 36, 37, 39),
    // What falls out of his suit and her chair belongs to somebody else.
    41: { who: 'node_1', needs: ['40'], later: true },
    45: { who: 'node_3', needs: ['40', '49'], later: true },
    ...itemsOf('node_2', 46, 49),
    // One brings the other about: no speech without a suit, no whistle without a speech, no slides without a chairman.
    ...itemsOf({ who: 'node_3', needs: ['40'] }, 42, 43, 44),
    // Whoever carries for all carries what they hid in it, too.
    48: { who: 'node_2', needs: ['49'], later: '38' },
    50: { who: 'node_2', needs: ['49'], later: '37' },
    47: { who: 'node_2', needs: ['43'] },
    38: { who: 'node_1', needs: ['42'] },
    40: { who: 'node_3', hold: 4 },
  },
  closing: [effect('breeze'), hide(['fog', 'pines', 'behind', '1', '2', '3'], 0.5), pause(0.2), cutTo('clear')],
} satisfies PlaceListOptions;
