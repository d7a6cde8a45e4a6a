/*
 * Solves the level by its ten pairs.
 */
import { matchSolution } from '../../../common/word/duelSolution.ts';

export default matchSolution(10);
