import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import { wait } from '../../../common/level/moves.ts';
import texts from './texts.ts';

/** Salt until she has tasted it, one would think. */
export default { win: [pullPiece('10', 'bg', '4'), wait(1.5), ...stripSolution(texts).win] };
