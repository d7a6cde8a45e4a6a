/*
 * Exports a duel solution that adds one wheel swipe under key 8.
 */
import { swipe } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(8, { 8: [swipe('wheel', -70, 0, 0.3)] });
