/*
 * Gives the winning moves: everyone but 16 by the usual ranking, then 16 herself.
 */
import { pullPiece, rankSolution } from '../../../common/drag/stripSolution.ts';
import type { Solution } from '../../../common/level/moves.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Her piece needs the other 25 in place, so her tip is left out here.
 */
const others = { ...texts, tips: texts.tips.filter(({ id }) => id !== '16') };

/** The soup comes last. */
export default {
  win: [...rankSolution(others, level.places, 'places', level.sits).win, pullPiece('16', 'areaLayer', '1')],
} satisfies Solution;
