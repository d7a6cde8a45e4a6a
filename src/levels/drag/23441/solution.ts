import { fetchAll } from '../../../common/drag/followSolution.ts';
import { pullPiece } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** Long sleeves want scissors, not a kitchen knife. */
export default {
  win: [pullPiece('2', 'bg', '14'), ...fetchAll(texts.tips.map(({ id }) => id ?? ''))],
} satisfies Solution;
