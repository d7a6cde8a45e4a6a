import { guessSolution } from '../../../common/word/duelSolution.ts';

export default guessSolution('对牛弹琴');
