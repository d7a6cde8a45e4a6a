/*
 * Wins the level move by move: the drags first, then each cover before the find it bares, with
 * waits for the animations.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * `hem` comes before 11 and 12, which need `feet`, and 5 before 16. The longer wait of 2 lets the
 * picture swing back.
 */
export default {
  win: [
    seek('honey', [drag('honey', 'maid')]),
    wait(1),
    seek('log', [drag('log', 'mouth')]),
    wait(1),
    seek('11_touchShowNode'),
    wait(1),
    seek('hem'),
    wait(1),
    ...seekAll(6, 11, 12, 13),
    seek('plasters'),
    wait(0.4),
    ...seekAll(5, 16),
    seek('straight'),
    wait(2),
    ...seekAll(15),
    seek('leaf'),
    wait(0.4),
    ...seekAll(14),
    seek('smoveNode2'),
    wait(0.5),
    seek('smoveNode2', [swipe('smoveNode2', 0, -90, 0.3)]),
    wait(0.3),
    ...seekAll(7),
    seek('smoveNode'),
    wait(0.5),
    seek('smoveNode', [swipe('smoveNode', 70, 0, 0.3)]),
    wait(0.3),
    ...seekAll(8),
  ],
} satisfies Solution;
