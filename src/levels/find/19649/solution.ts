/*
 * Plays the level once to its win and once to a loss, as moves in a fixed order.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The first drag of the fox comes while 2 and 10 are still missing, so it only earns the early
 * remark; the same drag at the end finds 5.
 */
export default {
  win: [
    ...seekAll(1, 3, 4, 6, 7, 8, 9),
    seek('door', [drag('fox', 'nest', { at: [-140, 10] })]),
    wait(1.5),
    seek('200', [drag('200', 'hole')]),
    wait(2),
    seek('door', [drag('201', 'door')]),
    wait(6),
    seek('door', [drag('fox', 'nest', { at: [-140, 10] })]),
  ],
  lose: [[...seekAll(11, 12, 13), wait(4)]],
} satisfies Solution;
