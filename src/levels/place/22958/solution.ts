import { pull, wait } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** To stop the question itself is the first idea. */
const idea = [pull('28', 'asks'), wait(2)];

export default {
  win: [...idea, ...placeSolution(level, {}, texts).win],
  lose: [giving(level, 1, 21, 22, 23, 38), giving(level, 1, 21, 22, 23, 24, 25, 26, 28, 32, 33, 34, 36, 38)],
};
