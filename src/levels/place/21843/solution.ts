import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** The umbrella goes to whoever has lent it, so one thinks; everything else comes as it likes. */
export default {
  win: [
    ...giving(options, 36, 37, 29, 24, 26, 25, 27, 28, 38, 39, 40, 30, 31, 32, 33, 34, 41, 42),
    pull('35', 'node_3', 'nodeList', [0, 200]),
    wait(2),
    ...giving(options, 35),
    wait(2),
  ],
};
