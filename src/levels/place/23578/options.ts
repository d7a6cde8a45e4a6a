import { cutTo, effect, hide, hit, itemsOf, type PlaceListOptions } from '../../../common/place/index.ts';

/** Whose signs are frozen over until something hot comes in. */
export const FROZEN = ['30', '36', '35'];
export const ICE = FROZEN.map((id) => `ice${id}`);

/** Arrivals: whoever is met falls into somebody's arms, without a word. */
export const options: PlaceListOptions = {
  items: {
    ...itemsOf({}, 25, 32, 31, 28, 38, 33, 29, 34),
    27: { runs: [effect('drip'), hide(ICE, 0.6)] },
    // Nobody knows whom they wait for before the tea has thawed their signs.
    ...itemsOf({ needs: ['27'] }, 30, 36, 35),
  },
  hit: hit.boxes,
  closing: [effect('creak'), cutTo('night')],
};
