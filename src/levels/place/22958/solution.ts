/*
 * Builds one winning and three losing lists of moves by spreading shared runs in playing order.
 */
import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import options from './index.ts';

/** To stop the question itself is the first idea. */
const idea = [pull('28', 'asks'), wait(2)];

const start = giving(options, 1, 21, 22, 23);
const walls = giving(options, 24, 25, 28, 26);

/**
 * The losing runs reach 38 too soon: the first skips walls, the second 34 and 36, the third 37.
 */
export default {
  win: [...idea, ...start, ...walls, ...giving(options, 37, 32, 33, 34, 36, 38), wait(2)],
  lose: [
    [...start, ...giving(options, 38)],
    [...start, ...walls, ...giving(options, 32, 33, 37, 38)],
    [...start, ...walls, ...giving(options, 32, 33, 34, 36, 38)],
  ],
};
