import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** Light for who sleeps, an empty bowl for who is hungry, the umbrella for who has lent it: so one thinks. */
export default {
  win: [
    ...giving(level, 36),
    wait(1.6),
    ...giving(level, 37, 36, 29, 24, 26, 25, 27, 28, 38, 39, 40, 41),
    wait(1.6),
    ...giving(level, 30, 31, 32, 33, 34, 41, 42),
    pull('35', 'node_3', 'nodeList', [0, 200]),
    wait(2),
    ...giving(level, 35),
    wait(2),
  ],
};
