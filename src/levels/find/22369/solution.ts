/*
 * Plays the level to its win, and tries the phone once more after it has been answered.
 */
import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Find 3 is asked for twice. It needs 'tidy', which only 'thrown' gives, so the first time comes
 * too early and the second one counts.
 */
export default {
  win: [
    seek('touchPhoneShowNode'),
    wait(0.4),
    swipe('smovePhoneNode', 0, 120, 0.3),
    wait(4),
    seek('touchPhoneShowNode'),
    wait(0.6),
    tap('smovePhoneNode'),
    wait(0.6),
    seek('set'),
    wait(0.8),
    ...seekAll(2, 4, 5, 6, 7, 8, 9, 10, 1, 3),
    wait(1),
    // Yesterday it was one pair of trousers.
    seek('thrown'),
    wait(0.6),
    ...seekAll(3),
    seek('carton'),
    wait(1),
    seek('smoveNode', [swipe('smoveNode', -70, 0, 0.3)]),
    wait(0.8),
    ...seekAll(11),
  ],
} satisfies Solution;
