import { wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** What goes with bag, boots, uniform and dress comes along. */
export default {
  win: [
    ...[21, 20, 1, 2, 3, 4, 7, 9, 10, 12, 13, 14, 16, 17, 18, 19].flatMap((id) => [...giving(options, id), wait(1.6)]),
    wait(3),
  ],
};
