import { cutTo, hide, itemsOf, type PlaceListOptions, say } from '../../../common/place/index.ts';

const DRESSED = Array.from({ length: 18 }, (_, i) => String(i + 1)).filter((id) => id !== '15');

/** The cards have dealt five roles, and none fits. The crumbs come last: whoever gets them has stolen the biscuit. */
export default {
  items: {
    ...itemsOf('node_1', 1, 2, 3, 4),
    ...itemsOf('node_2', 5, 6, 7, 8),
    ...itemsOf('node_3', 9, 10, 11),
    ...itemsOf('node_4', 12, 13, 14),
    ...itemsOf('node_5', 16, 17, 18),
    // What one has done opens the next one's part.
    5: { who: 'node_2', needs: ['1'] },
    // A maid has her hands full.
    7: { who: 'node_2', runs: [hide('bag', 0.2)] },
    11: { who: 'node_3', needs: ['10'] },
    14: { who: 'node_4', needs: ['4'] },
    18: { who: 'node_5', needs: ['17'] },
    15: { who: 'node_4', needs: DRESSED },
  },
  closing: [cutTo('court'), say('case')],
} satisfies PlaceListOptions;
