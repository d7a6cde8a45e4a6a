/*
 * Plays the level through by a fixed list of moves and waits.
 */
import { type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek, swipe, twist } from '../../../common/level/moves.ts';

/**
 * The taps on 5 and 1 near the start are tries: both ids come up again in later seekAll calls.
 */
export default {
  win: [
    ...seekAll(2, 9),
    seek('5_touchShowNode'),
    wait(1),
    seek('1_touchShowNode'),
    wait(1),
    ...seekAll(12, 11),
    seek('parasol', [swipe('parasol', 110, 0)]),
    wait(0.4),
    ...seekAll(8, 3, 4),
    seek('minute', [twist('minute', 40)]),
    wait(1.4),
    ...seekAll(6, 7, 1),
    seek('minuteOn', [twist('minuteOn', -60)]),
    wait(1.4),
    ...seekAll(5, 10),
  ],
} satisfies Solution;
