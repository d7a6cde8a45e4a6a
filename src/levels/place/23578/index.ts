import { cutTo, effect, hide, hit, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** Arrivals: whoever is met falls into somebody's arms, without a word. */
export default {
  items: {
    ...itemsOf({}, 25, 32, 31, 28, 38, 33, 29, 34),
    27: { runs: [effect('drip'), hide(['ice30', 'ice36', 'ice35'], 0.6)] },
    // Nobody knows whom they wait for before the tea has thawed their signs.
    ...itemsOf({ needs: ['27'] }, 30, 36, 35),
  },
  hit: hit.boxes,
  closing: [effect('creak'), cutTo('night')],
} satisfies PlaceListOptions;
