import { type Solution, tap } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

const { win, lose = [] } = duelSolution(6, {}, 3);
const start = tap('startArea');

export default { win: [start, ...win], lose: lose.map((moves) => [start, ...moves]) } satisfies Solution;
