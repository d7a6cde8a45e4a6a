import { pullPiece, rankSolution } from '../../../common/drag/stripSolution.ts';
import { type Solution, tap, wait } from '../../../common/level/moves.ts';
import level from './index.ts';
import texts from './texts.ts';

const { win } = rankSolution({ ...texts, tips: texts.tips.filter(({ id }) => id !== '35') }, level.wears);

/** Make-up first, as one would think, and then everything in its order. */
export default {
  win: [pullPiece('1', 'areaLayer', 'face'), wait(1.5), ...win, wait(3.5), tap('drape'), wait(1), tap('lampTouch')],
} satisfies Solution;
