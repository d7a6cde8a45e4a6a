/*
 * Plays the level through to its win as one ordered list of moves and waits.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The sash is swiped before find 6 is sought; find 12 comes last, after men1 has been tapped twice
 * and given cat and phone.
 */
export default {
  win: [
    seek('8_touchShowNode'),
    wait(1),
    seek('cat'),
    wait(1),
    seek('bell'),
    wait(1),
    seek('landlady'),
    wait(1),
    ...seekAll(1, 2, 3, 4, 5, 7, 8, 9, 10, 11),
    seek('sash', [swipe('sash', 110, 0, 0.3)]),
    wait(0.3),
    ...seekAll(6),
    seek('men1', [tap('men1', { at: [-40, 130], times: 2 })]),
    wait(1),
    seek('cat', [drag('cat', 'men1')]),
    wait(1),
    seek('phone', [drag('phone', 'men1')]),
    wait(2.4),
    ...seekAll(12),
  ],
} satisfies Solution;
