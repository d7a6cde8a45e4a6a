import { leadAll } from '../../../common/drag/followSolution.ts';
import { pullPiece } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import level from './index.ts';

/** Headphones for mother, and then for the daughter, who has no hoodie yet. */
export default {
  win: [
    pullPiece('2', 'areaLayer', 'hairThen'),
    pullPiece('2', 'areaLayer', 'hairNow'),
    ...leadAll({ ...level.wears, chestThen: [22, 17, 23, 24] }, 1),
  ],
} satisfies Solution;
