/*
 * Builds the winning and losing move lists from duelSolution and puts the tap on startArea before
 * each of them.
 */
import { type Solution, swipe, tap } from '../../../common/contract.ts';
import { duelSolution } from '../../../common/word/duelSolution.ts';

/**
 * The empty default keeps lose.map from throwing when no losing lists come back.
 */
const { win, lose = [] } = duelSolution(6, { 6: [swipe('snow', 90, 0)] }, 3);
const start = tap('startArea');

export default { win: [start, ...win], lose: lose.map((moves) => [start, ...moves]) } satisfies Solution;
