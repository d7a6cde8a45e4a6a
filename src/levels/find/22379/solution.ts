/*
 * Plays the flats through in the order of the wishes, with one tap that is refused on the way.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The coin has to wait until 9 is found, for only then is wish 8 seen. The stone goes before 4,
 * the cupboard before 7.
 */
export default {
  win: [
    ...seekAll(5, 12),
    // The kettle is hot now, but not at midnight.
    seek('1_touchShowNode'),
    wait(1),
    ...seekAll(2, 3, 9),
    drag('coin', '8_touchShowNode'),
    ...seekAll(11, 6, 1),
    seek('10_touchShowNode', [swipe('10_touchShowNode', 100, 0, 0.4)]),
    seek('stone'),
    wait(0.3),
    ...seekAll(4),
    seek('smoveNode', [swipe('smoveNode', 90, 0, 0.3)]),
    wait(0.4),
    seek('7_touchShowNode', [swipe('7_touchShowNode', 140, 0, 0.4)]),
  ],
} satisfies Solution;
