/*
 * Lists the moves that win and three runs that lose, mostly built from the options in steps.ts.
 */
import { wait } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';
import { giving, placeSolution } from '../../../common/place/placeSolution.ts';
import { options } from './steps.ts';
import texts from './texts.ts';

/**
 * The third losing run puts only the cement into the water and leaves out both sand and concrete.
 */
export default {
  // The door comes first, the ministers say.
  win: [wait(3), pull('2', 'site'), wait(2), ...placeSolution(options, {}, texts).win],
  lose: [
    [wait(3), ...giving(options, 21, 7, 3, 19, 17, 12, 32, 30, 2)],
    [wait(3), ...giving(options, 18, 1, 21, 7, 3, 19, 17, 12, 32, 30, 2)],
    [wait(3), ...giving(options, 1, 18, 21, 7, 3), pull('19', 'site'), wait(1), ...giving(options, 32, 30, 2)],
  ],
};
