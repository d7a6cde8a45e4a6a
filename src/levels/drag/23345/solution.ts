import { pullPiece } from '../../../common/drag/stripSolution.ts';
import { type Solution, wait } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** After each table the picture goes on to the next one. */
export default {
  win: texts.tips.flatMap(({ id }, i) => [pullPiece(String(id), 'bg'), ...(i % 5 === 4 ? [wait(2)] : [])]),
} satisfies Solution;
