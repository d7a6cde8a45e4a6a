/*
 * Plays the level to its win by trying the door after each hold is removed, so that every refusal
 * comes up once before it opens.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * A swipe of 90 exceeds the 60 that a refusal asks for and the 40 for opening. In the long search
 * 3 must precede 6, which needs it.
 */
export default {
  win: [
    seek('smoveNode'),
    wait(1),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(1),
    ...seekAll(1),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(1),
    ...seekAll(5),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(1),
    ...seekAll(8, 2, 3, 4, 6, 9, 10),
    seek('blanket', [swipe('blanket', 0, -120)]),
    wait(0.6),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(1),
    seek('keys', [drag('keys', 'smoveNode')]),
    wait(0.6),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(12),
  ],
} satisfies Solution;
