/*
 * Plays the level to its win, with pauses between the moves. People have to be comforted before
 * their things can be dragged: 2 brings the seeds, 3 the zongzi, 5 the dry towel and 10 the socks.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The parasol must reach the cicada before 1 and the towel, as both need dark. Earlier touches on
 * 4, 11, 1 and 12 find nothing yet.
 */
export default {
  win: [
    seek('4_touchShowNode'),
    wait(1),
    ...seekAll(2),
    wait(1),
    seek('seeds', [drag('seeds', '4_touchShowNode')]),
    wait(1),
    ...seekAll(5, 6, 8, 9),
    seek('11_touchShowNode'),
    wait(1),
    ...seekAll(3),
    wait(1),
    seek('zongzi', [drag('zongzi', 'pup')]),
    wait(1),
    ...seekAll(10),
    wait(1),
    seek('socks', [drag('socks', '7_touchShowNode')]),
    wait(1),
    seek('1_touchShowNode'),
    wait(1),
    seek('san'),
    wait(1),
    seek('san', [drag('san', 'cicada')]),
    wait(1),
    ...seekAll(1),
    seek('12_touchShowNode'),
    wait(1),
    seek('dry', [seek('12_touchShowNode', [drag('dry', '12_touchShowNode')])]),
  ],
} satisfies Solution;
