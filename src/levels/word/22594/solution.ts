/*
 * Gives the shared solution builder this duel's 13 and an extra swipe on the girl under key 9.
 */
import { swipe } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(13, { 9: [swipe('girl', 70, 0, 0.3)] });
