import { pullPiece, stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

/** A lid looks like a cymbal, and the girl has been waiting for longest. */
export default { win: [pullPiece('39', 'bg', '35'), pullPiece('58', 'bg'), ...stripSolution(texts).win] };
