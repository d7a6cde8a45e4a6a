import { leadAll } from '../../../common/drag/followSolution.ts';
import { pullPiece } from '../../../common/drag/stripSolution.ts';
import { type Solution, tap, wait } from '../../../common/level/moves.ts';
import level from './index.ts';

const [, ...others] = level.places[1];

export default {
  win: [...leadAll({ ...level.places, 1: others }), pullPiece('21', 'areaLayer', '1'), wait(4), tap('pin')],
} satisfies Solution;
