import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** It looks like his, but for the pocket. Then one thing of each kind. */
export default {
  win: [
    pull('45', 'node_3'),
    wait(2),
    ...[38, 45, 52, 41, 48, 55].flatMap((id) => [...giving(options, id), wait(2)]),
    wait(2),
  ],
};
