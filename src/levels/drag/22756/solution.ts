/*
 * Wins by laying all fifteen pieces, then dragging the thief to the seat.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [...layPieces(15), wait(3), drag('thief', 'seat'), wait(4)] } satisfies Solution;
