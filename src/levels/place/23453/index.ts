import { effect, hide, itemsOf, type PlaceListOptions, pause, say, show } from '../../../common/place/index.ts';

/** For a moment something is seen that was not there. */
const flash = (name: string) => [effect('thunder'), show(name), pause(1.5), hide(name, 0.2)];

/** Four who are not afraid, and a fifth who shows in every light. */
export default {
  items: {
    ...itemsOf('node_1', 24, 25, 26, 27, 28),
    ...itemsOf('node_2', 29, 30, 31),
    ...itemsOf('node_3', 33, 34, 35, 36),
    ...itemsOf('node_4', 37, 38, 39),
    32: { who: 'node_3', runs: [hide('15', 0.4)] },
    40: { who: 'node_2', runs: flash('40b') },
    41: { who: 'node_4', runs: flash('41b') },
  },
  closing: [effect('creak'), show('ghost', 0.5), say('stay')],
} satisfies PlaceListOptions;
