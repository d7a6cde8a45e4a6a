import { bump, cutTo, effect, itemsOf, type PlaceListOptions, show } from '../../../common/place/index.ts';

/** A wedding across a road; next spring somebody stands between the two. */
export default {
  items: {
    // What has seeds is her kin; one sits where no nuts fall.
    ...itemsOf({ onto: 'bride' }, 27, 21, 20, 23),
    // Her eyes shine through the veil.
    31: { onto: 'bride', runs: [show('peeks', 0.2)] },
    ...itemsOf({ onto: 'groom' }, 28, 30, 29, 25),
    ...itemsOf({ onto: 'road' }, 32),
    // A wedding has its order.
    22: { onto: 'road', needs: ['27', '28'] },
    24: { onto: 'road', needs: ['32'] },
    26: { onto: 'groom', needs: ['25'] },
    33: { onto: 'road', needs: ['31'] },
    35: { onto: 'road', needs: ['33'] },
  },
  closing: [cutTo('next', 0.4), effect('pop'), bump('sapling')],
} satisfies PlaceListOptions;
