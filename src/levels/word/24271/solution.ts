/*
 * Wins by the four characters of the answer, handed to guessSolution.
 */
import { guessSolution } from '../../../common/word/duelSolution.ts';

export default guessSolution('为民除害');
