import {
  bump,
  cutTo,
  effect,
  itemsOf,
  type PlaceListOptions,
  pause,
  type Step,
  write,
  writeNext,
} from '../../../common/place/index.ts';

/** In the north every warm thing warms the whole house; in the south it warms whatever touches it. */
const warmer: Step[] = [writeNext('degreesNorth', ['外-20° 里28°', '外-20° 里30°']), bump('signNorth')];
const warms = (spot: string): Step[] => [write('degreesSouth', `${spot} 里5°`), bump('signSouth')];

/** The numbers over the doors say who wears a coat at table and who eats ice; in the end each stands in the other one's dark kitchen. */
export default {
  items: {
    ...itemsOf('north', 53, 38, 48, 43, 52, 47, 36, 51, 46, 41),
    ...itemsOf('south', 37, 50, 45, 40, 42, 49, 44, 39, 35, 34),
    // Some parcels make no sense before another one is there: a fan before the radiator, dumplings before a warm table.
    53: { who: 'north', runs: warmer },
    52: { who: 'north', runs: warmer },
    37: { who: 'south', runs: warms('床32°') },
    50: { who: 'south', runs: warms('脚35°') },
    47: { who: 'north', needs: ['53', '52'] },
    40: { who: 'south', needs: ['37'], runs: warms('肚40°') },
    44: { who: 'south', needs: ['50'] },
    39: { who: 'south', needs: ['50'], runs: warms('手45°') },
  },
  closing: [effect('phone'), cutTo('dark'), pause(0.3)],
} satisfies PlaceListOptions;
