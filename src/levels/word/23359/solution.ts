/*
 * Solves the level by its fifteen names.
 */
import { swapSolution } from '../../../common/word/duelSolution.ts';

export default swapSolution(15);
