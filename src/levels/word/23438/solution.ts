/*
 * Solves the duel in nine, with extra taps at two numbers.
 */
import { tap } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(9, { 7: [tap('calls')], 9: [tap('lamp')] });
