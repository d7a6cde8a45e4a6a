import { pullPiece, rankSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Headphones for mother, and then for the daughter, who has no hoodie yet. */
export default {
  win: [
    pullPiece('2', 'areaLayer', 'hairThen'),
    pullPiece('2', 'areaLayer', 'hairNow'),
    ...rankSolution(texts, { ...level.wears, chestThen: [22, 17, 23, 24] }).win,
  ],
} satisfies Solution;
