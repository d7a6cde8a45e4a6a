/*
 * Plays the level through in the order that its rules demand.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The lamp is tapped again later because its rule needs bail, which the swan's second drag sets,
 * and that drag needs find 2. The drawer's swipe of 90 exceeds the required 60.
 */
export default {
  win: [
    seek('lamp'),
    wait(0.5),
    seek('leaf', [tap('leaf', { at: [0, 120] })]),
    wait(0.5),
    seek('2_touchShowNode'),
    wait(0.5),
    seek('swan', [drag('swan', '2_touchShowNode')]),
    wait(0.5),
    seek('swan', [drag('swan', 'deckChair')]),
    wait(0.5),
    seek('lamp'),
    wait(0.5),
    ...seekAll(1, 3, 4, 5, 6, 7, 8, 9, 10),
    seek('drapes'),
    wait(0.5),
    ...seekAll(11),
    seek('chouti', [swipe('chouti', 0, -90, 0.3)]),
    wait(0.4),
    ...seekAll(12),
  ],
} satisfies Solution;
