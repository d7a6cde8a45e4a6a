import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { BIDS } from './bids.ts';
import { options } from './index.ts';

/** A third landlord, who does not know it yet; and soup before there is a bed. */
export default {
  win: [
    pull('34', 'helmet'),
    wait(2),
    pull('31', 'left'),
    wait(2),
    ...giving(options, 34, 35),
    ...BIDS.flatMap(([hers, theirs], i) => [...giving(options, i % 2 ? theirs : hers), wait(3.4)]),
    wait(2),
  ],
};
