import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

/** A lid looks like a cymbal. */
export default { win: [pullPiece('39', 'bg', '35'), ...stripSolution(texts).win] };
