import {
  cutTo,
  effect,
  FollowersLevel,
  hide,
  type Placed,
  type PlaceListOptions,
} from '../../../common/place/index.ts';
import { BIDS } from './bids.ts';

/** On the left 严丽, on the right 方冬梅. Nobody furnishes a nest that is not there. */
const hers = (hold: number): Placed => ({ onto: 'left', needs: ['34', '35'], hold });
const theirs = (hold: number): Placed => ({ onto: 'right', needs: ['34', '35'], hold });

export const options: PlaceListOptions = {
  items: {
    34: { onto: 'left', hold: 4 },
    27: hers(3),
    21: { ...hers(2), runs: [hide('wife1')] },
    31: hers(3),
    36: hers(3),
    33: hers(3),
    30: hers(3),
    25: hers(3),
    41: hers(2),
    28: hers(3),
    35: { onto: 'right', hold: 3 },
    26: theirs(2),
    32: { ...theirs(3), runs: [hide('wife2')] },
    23: theirs(3),
    22: theirs(3),
    24: theirs(2),
    37: theirs(3),
    42: theirs(3),
    38: theirs(3),
    29: theirs(3),
  },
  closing: [effect('bird'), cutTo('chosen')],
};

export default class Level23579 extends FollowersLevel {
  override options = options;
  protected override readonly followers = Object.fromEntries(
    BIDS.flatMap(([hers, theirs]) => [
      [hers, [theirs]],
      [theirs, [hers]],
    ]),
  );
  protected override readonly followsAfter = 2.2;
  protected override readonly followersTalk = true;
}
