/*
 * Plays the level to a win, meeting what each find needs beforehand.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Closing comes last, since find 4 counts only after fire1 has been seen, and the crew arrives
 * when the other eleven are found.
 */
export default {
  win: [
    ...seekAll(2),
    wait(1.5),
    seek('socks', [drag('socks', 'pot')]),
    wait(1),
    seek('buttons'),
    wait(1.5),
    ...seekAll(5, 7, 8, 9, 11),
    wait(1),
    seek('onion', [drag('onion', '10_touchShowNode')]),
    wait(0.6),
    ...seekAll(10),
    seek('lian', [swipe('lian', 90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(9, 12),
    wait(4.5),
    seek('helper1'),
    wait(2),
    seek('close'),
  ],
} satisfies Solution;
