import {
  bump,
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  say,
  show,
} from '../../../common/place/index.ts';

const hers = (...needs: string[]): Placed => ({ who: 'wmy', needs });

/** Ninth cloud, mind the step. Bicycle and rocket become one before she gets on. */
export default {
  items: {
    1: hers(),
    2: hers(),
    3: hers(),
    4: hers(),
    5: { onto: 'che', runs: [effect('unlock')] },
    6: hers(),
    8: hers(),
    9: hers(),
    10: hers(),
    77: { onto: 'che', needs: ['5'], runs: [effect('bolt'), bump('che')] },
    7: { who: 'wmy', needs: ['77'], later: true, runs: [hide(['che', 'imgNode/5', 'imgNode/77'])] },
  },
  closing: [effect('engine'), moveBy('wmy', { y: 760 }, 1.3, 'quadIn'), show('heaven', 0.4), say('eat'), say('stars')],
} satisfies PlaceListOptions;
