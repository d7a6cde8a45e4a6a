import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import options from './index.ts';

/** The thief is sent home to somebody else. */
export default {
  win: [
    pull('7', '5_touchShowNode'),
    wait(2),
    ...[1, 11, 2, 12, 3, 13, 4, 14, 5, 15, 6, 8, 18, 9, 19, 7].flatMap((id) => [...giving(options, id), wait(1)]),
    wait(3),
  ],
};
