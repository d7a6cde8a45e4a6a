/*
 * Wins by one drag, a pause, then laying the scene's ten pieces.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default { win: [drag('bg/3', 'root0/8'), wait(1), ...layPieces(10)] } satisfies Solution;
