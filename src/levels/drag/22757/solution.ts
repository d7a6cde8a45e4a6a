import { drag, type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default {
  win: [drag('bg/6', 'root0/6'), wait(0.6), drag('bg/4', 'root0/2'), wait(0.6), ...layPieces(15), wait(6)],
} satisfies Solution;
