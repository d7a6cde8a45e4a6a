/*
 * Wins the level, trying some wrong or early moves on the way.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Half a second outlasts the board's 0.3-second slide and matches the leaf's 0.5-second turn.
 */
const lift = (cover: string) => [seek(cover), wait(0.5)];

/**
 * Find 9 is sought twice: the first time sun is still unset, so its needs are met only after the
 * blind.
 */
export default {
  win: [
    seek('request'),
    wait(0.8),
    ...seekAll(2, 3, 6),
    wait(1),
    ...seekAll(4),
    seek('8_touchShowNode'),
    wait(0.8),
    seek('eyeNode'),
    wait(0.8),
    seek('can', [drag('can', 'boss')]),
    wait(0.8),
    seek('can', [drag('can', 'chief')]),
    wait(0.8),
    ...seekAll(5, 8),
    ...lift('13_touchShowNodelong'),
    ...seekAll(9),
    ...lift('14_touchShowNodelong'),
    ...lift('15_touchShowNodelong'),
    wait(0.5),
    ...seekAll(1, 10),
    wait(0.5),
    ...seekAll(9),
  ],
} satisfies Solution;
