import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

/** Where his marbles come through, he does not live. */
export default { win: [pullPiece('4', 'bg', '8'), ...stripSolution(texts).win] };
