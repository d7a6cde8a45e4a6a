/*
 * Plays the level to its win: `layPieces(10)`, a wait, then `raise` dragged to `arm`.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [...layPieces(10), wait(3), drag('raise', 'arm'), wait(6)] } satisfies Solution;
