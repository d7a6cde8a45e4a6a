/*
 * Builds the solution for ten rounds, with a swipe on move_node in the tenth.
 */
import { swipe } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(10, { 10: [swipe('move_node', 130, 0, 0.3)] });
