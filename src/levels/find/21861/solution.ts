/*
 * Wins the level, with early tries among the moves.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 5, 8 and 4 are each sought twice, first before and then after 6, 11 and 12, which they
 * need.
 */
export default {
  win: [
    ...seekAll(1, 2, 5),
    seek('book'),
    wait(1),
    seek('book', [drag('book', 'eye')]),
    wait(1.5),
    ...seekAll(3, 5, 7, 8, 9),
    seek('horn', [drag('horn', 'dentist')]),
    wait(1),
    seek('horn', [drag('horn', 'bird')]),
    wait(2.5),
    ...seekAll(8, 10, 4),
    seek('smoveNode', [swipe('smoveNode', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(12, 4),
  ],
} satisfies Solution;
