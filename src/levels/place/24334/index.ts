import {
  bump,
  cutTo,
  effect,
  FollowersLevel,
  itemsOf,
  type PlaceListOptions,
  pause,
  type Step,
  write,
  writeNext,
} from '../../../common/place/index.ts';
import { PARCELS } from './parcels.ts';

/** In the north every warm thing warms the whole house; in the south it warms whatever touches it. */
const warmer: Step[] = [writeNext('degreesNorth', ['外-20° 里28°', '外-20° 里30°']), bump('signNorth')];
const warms = (spot: string): Step[] => [write('degreesSouth', `${spot} 里5°`), bump('signSouth')];

/** The numbers over the doors say who wears a coat at table and who eats ice; in the end each stands in the other one's dark kitchen. */
export const options: PlaceListOptions = {
  items: {
    ...itemsOf('north', 53, 38, 48, 43, 52, 47, 36, 51, 46, 41),
    ...itemsOf('south', 37, 50, 45, 40, 42, 49, 44, 39, 35, 34),
    // Some parcels make no sense before another one is there: a fan without a radiator, dumplings without a table.
    53: { who: 'north', runs: warmer },
    52: { who: 'north', runs: warmer },
    37: { who: 'south', runs: warms('床32°') },
    50: { who: 'south', runs: warms('脚35°') },
    47: { who: 'north', needs: ['53', '52'] },
    48: { who: 'north', needs: ['43'] },
    40: { who: 'south', needs: ['37'], runs: warms('肚40°') },
    44: { who: 'south', needs: ['50'] },
    39: { who: 'south', needs: ['50'], runs: warms('手45°') },
  },
  closing: [effect('phone'), cutTo('dark'), pause(0.3)],
};

/** Whatever one of them unpacks reminds the other one of her own winter. */
export default class Level24334 extends FollowersLevel {
  override options = options;
  protected override readonly followers = Object.fromEntries(
    PARCELS.flatMap(([north, south]) => [
      [north, [south]],
      [south, [north]],
    ]),
  );
  protected override readonly followsAfter = 0.9;
  protected override readonly followersTalk = true;
}
