/*
 * Wins by `layPieces(12)`, twelve being the number of entries in `STREET`.
 */
import type { Solution } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: layPieces(12) } satisfies Solution;
