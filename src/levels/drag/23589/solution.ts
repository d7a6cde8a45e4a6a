import { pullPiece, rankSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Whose shoulder is wet is the last to know. */
export default {
  win: [pullPiece('8', 'areaLayer', '1'), ...rankSolution(texts, level.places).win],
} satisfies Solution;
