/*
 * Solves nine rounds, tapping proof5, proof8 and the cat on the way.
 */
import { tap } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(9, { 5: [tap('proof5')], 8: [tap('proof8')], 9: [tap('cat')] });
