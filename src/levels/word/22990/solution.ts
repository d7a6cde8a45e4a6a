/*
 * Builds the solution from 10, with taps under 3 and 9.
 */
import { tap } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(10, { 3: [tap('earPen')], 9: [tap('lamp')] });
