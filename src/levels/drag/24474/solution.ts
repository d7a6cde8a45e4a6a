/*
 * Plays the level through to its win with a fixed list of taps, swipes and waits, in which spend
 * is called for 1, 2 and 3 in turn.
 */
import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    wait(12),
    swipe('quilt', -90, 0),
    wait(3),
    tap('lid'),
    wait(3),
    swipe('frame', -90, 0),
    wait(0.6),
    ...spend(1),
    wait(1.5),
    tap('mum'),
    wait(4),
    tap('lid'),
    wait(0.6),
    ...spend(2),
    wait(1.5),
    swipe('quilt', -90, 0),
    wait(3),
    ...spend(3),
  ],
} satisfies Solution;
