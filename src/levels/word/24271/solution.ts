import { guessSolution } from '../../../common/word/duelSolution.ts';

export default guessSolution('掩耳盗铃');
