import { effect, hide, itemsOf, type PlaceListOptions, show } from '../../../common/place/index.ts';

const at = (i: number) => ({ who: `node_${i}`, onto: `door${i}` });

/** Four people of one name. Colour and size of the thumb on each parcel tell whose it is. */
export default {
  items: {
    ...itemsOf(at(1), 1, 2, 3, 4, 5),
    ...itemsOf(at(2), 6, 7, 8, 9, 10),
    ...itemsOf(at(3), 11, 12, 13, 14),
    ...itemsOf(at(4), 15, 16, 17, 18),
  },
  closing: [effect('creak'), hide(['shut', 'other', 'spider']), show(['puddle', 'courier', 'drops'])],
} satisfies PlaceListOptions;
