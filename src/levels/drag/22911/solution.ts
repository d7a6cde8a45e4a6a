/*
 * Leaves piece 21 and the tip `found` out of the ranking, since 21 needs all others placed first,
 * then puts him in and taps the pin.
 */
import { pullPiece, rankSolution } from '../../../common/drag/stripSolution.ts';
import { type Solution, tap, wait } from '../../../common/level/moves.ts';
import level from './index.ts';
import texts from './texts.ts';

/** 钥匙仙 is the last one to be helped. */
const others = { ...texts, tips: texts.tips.filter(({ id }) => !['21', 'found'].includes(String(id))) };

export default {
  win: [
    ...rankSolution(others, level.places, 'places', level.sits).win,
    pullPiece('21', 'areaLayer', '1'),
    wait(4),
    tap('pin'),
  ],
} satisfies Solution;
