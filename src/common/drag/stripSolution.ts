/** The moves that place all pieces of a strip. */
import type { LevelTexts, Solution } from '../contract.ts';
import { pullPiece } from '../level/moves.ts';

/** Puts every piece onto its spot, in the order of the tips. */
export const stripSolution = ({ tips }: LevelTexts): Solution => ({
  win: tips.map(({ id }) => pullPiece(id, 'bg')),
});
