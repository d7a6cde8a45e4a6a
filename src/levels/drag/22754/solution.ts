/*
 * Taps the mouse first, since 4 cannot be laid before that.
 */
import { type Solution, tap, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [tap('mouse'), wait(1), ...layPieces(15), wait(6)] } satisfies Solution;
