/*
 * Plays the level from the first tap to the win, as a list of moves in order.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Covers go before what they hide: 15 and 14 before 11, 13 before 1 and 4, 16 before 3. The hammer
 * visits the ice first and then the caveman, and 12 comes after that.
 */
export default {
  win: [
    ...seekAll(2, 5, 8, 9),
    seek('6_touchShowNode'),
    wait(0.4),
    seek('bone', [drag('bone', 'caveman')]),
    wait(0.6),
    seek('axe', [drag('axe', 'caveman')]),
    wait(0.6),
    seek('coat', [drag('coat', 'keeper')]),
    wait(0.6),
    seek('15'),
    seek('14'),
    wait(0.3),
    ...seekAll(11),
    seek('13'),
    wait(0.3),
    ...seekAll(1, 4),
    seek('16'),
    wait(0.3),
    ...seekAll(3),
    seek('101', [drag('101', 'ice')]),
    wait(1),
    seek('101', [drag('101', 'caveman')]),
    wait(2),
    ...seekAll(12),
  ],
} satisfies Solution;
