import { guessSolution } from '../../../common/word/duelSolution.ts';

export default guessSolution('守株待兔');
