/*
 * Plays the level to a win as one ordered list of taps, drags and swipes, with waits between them.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The balloon serves four times: on driver1, driver12, driver6 and last on the lip. The two-second
 * waits let one use finish before the next drag begins.
 */
export default {
  win: [
    ...seekAll(2),
    seek('10_touchShowNode'),
    wait(0.6),
    seek('unripe'),
    wait(1),
    ...seekAll(10),
    seek('1_touchShowNode'),
    wait(0.6),
    seek('officer'),
    seek('balloon'),
    wait(1),
    seek('balloon', [drag('balloon', 'driver1')]),
    wait(2),
    ...seekAll(7, 3, 6, 9, 4),
    seek('news', [swipe('news', 0, -120)]),
    seek('cover', [swipe('cover', 0, -120)]),
    wait(1),
    seek('balloon', [seek('driver12', [drag('balloon', 'driver12')])]),
    wait(2),
    seek('balloon', [seek('driver6', [drag('balloon', 'driver6')])]),
    wait(2),
    seek('balloon', [drag('balloon', 'lip')]),
  ],
} satisfies Solution;
