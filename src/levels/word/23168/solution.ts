/*
 * Solves the duel of 13, dragging `hisMic` to `hall` at 13.
 */
import { drag } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(13, { 13: [drag('hisMic', 'hall')] }, 3);
