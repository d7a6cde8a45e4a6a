/*
 * Pulls 8 and 20 to the sides opposite those in index.ts first, then plays the moves from
 * placeSolution.
 */
import { pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

/** He did water the flowers. */
const idea = [pull('8', 'left'), wait(2), pull('20', 'right'), wait(2)];

export default { win: [...idea, ...placeSolution(level, {}, texts).win, wait(2)] };
