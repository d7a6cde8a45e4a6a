/*
 * Plays the level to its win as one fixed run of moves.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Finds 34 and 36 are not sought by number: the moves go through the stamp and the bonus that lie
 * on them. Place 39 takes the stamp, three seeks a second apart, then the stamp again.
 */
export default {
  win: [
    ...seekAll(31, 33, 40),
    seek('32_touchShowNode'),
    wait(0.5),
    seek('block', [drag('block', '32_touchShowNode')]),
    wait(0.5),
    seek('stamp'),
    wait(0.3),
    seek('39_touchShowNode', [drag('stamp', '39_touchShowNode')]),
    wait(2),
    ...[1, 2, 3].flatMap(() => [seek('39_touchShowNode'), wait(1)]),
    seek('39_touchShowNode', [drag('stamp', '39_touchShowNode')]),
    wait(0.5),
    seek('35_touchShowNode', [drag('stamp', '35_touchShowNode')]),
    seek('bonus'),
    wait(0.3),
    seek('38_touchShowNode', [drag('bonus', '38_touchShowNode')]),
    wait(0.3),
    ...seekAll(37, 41),
    seek('smoveNode', [swipe('smoveNode', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(42),
  ],
} satisfies Solution;
