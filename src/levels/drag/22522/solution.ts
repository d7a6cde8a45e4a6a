/*
 * Wins by laying all fifteen pieces and waiting for the closing.
 */
import { type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [...layPieces(15), wait(6)] } satisfies Solution;
