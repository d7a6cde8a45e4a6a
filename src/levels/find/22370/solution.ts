/*
 * Plays the level to a win as one ordered list of moves, with waits for each change to finish.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 2, 4 and 11 start hidden, so each comes after the swipe on its cover. A positive third
 * argument swipes upward, as with the lid.
 */
export default {
  win: [
    // The banner is what everybody wants to have gone first.
    tap('10_touchShowNode'),
    wait(1.5),
    drag('cloud', 'thing10'),
    wait(1),
    tap('5_touchShowNode'),
    wait(1),
    ...seekAll(6, 1, 5, 7, 8),
    seek('neighbour', [drag('cucumber', 'neighbour')]),
    wait(1),
    seek('thing21', [drag('spare', 'thing21')]),
    wait(1),
    ...seekAll(9),
    seek('102_touchShowNode', [swipe('102_touchShowNode', 90, 0, 0.3)]),
    wait(0.3),
    ...seekAll(2),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(4),
    seek('103_touchShowNode', [swipe('103_touchShowNode', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(11),
  ],
} satisfies Solution;
