/*
 * Tries 6 before what it needs, then 5 on 12, then lays all eight.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

export default {
  win: [drag('bg/6', 'root0/6'), wait(0.6), drag('bg/5', 'root0/12'), wait(0.6), ...layPieces(8), wait(6)],
} satisfies Solution;
