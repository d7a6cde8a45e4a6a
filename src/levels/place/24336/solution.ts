import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { BEHIND, options } from './index.ts';

/** Who cannot sleep is offered a lullaby. */
export default {
  win: [
    pull('20', 'sleepless'),
    wait(2),
    ...Object.keys(BEHIND).flatMap((id) => [...giving(options, id), wait(1)]),
    wait(3),
  ],
};
