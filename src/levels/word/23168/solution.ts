import { duelSolution } from '../../../common/word/duelSolution.ts';

export default duelSolution(13, {}, 3);
