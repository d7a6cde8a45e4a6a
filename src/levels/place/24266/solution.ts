/*
 * Derives the moves from the level's own list, adding none.
 */
import { placeSolution } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

export default placeSolution(level);
