import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import options from './index.ts';

/** The thief is sent home to somebody else. */
export default {
  win: [
    pull('7', '5_touchShowNode'),
    wait(2),
    ...[1, 2, 3, 4, 5, 6, 8, 9, 7, 11, 12, 13, 14, 15, 18, 19].flatMap((id) => [...giving(options, id), wait(1)]),
    wait(3),
  ],
};
