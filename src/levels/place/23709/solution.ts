import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options, PAIRS } from './index.ts';

/** He did water the flowers. */
export default {
  win: [
    pull('8', 'left'),
    wait(2),
    pull('20', 'right'),
    wait(2),
    ...PAIRS.flatMap(([one, other], i) => [...giving(options, i % 2 ? one : other), wait(2)]),
    wait(3),
  ],
};
