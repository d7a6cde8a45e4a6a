/*
 * Wins by laying nine pieces, as many as PLACES holds.
 */
import { type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [...layPieces(9), wait(3)] } satisfies Solution;
