/*
 * Plays one winning run as an ordered list of moves, with waits between steps that build on each
 * other.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Repeats are meant: 1 is sought twice and 11 three times. In a swipe, positive y is up, so 3 is
 * pulled down by 60 and the lid `101_touchShowNode` pushed up by 90. `satchel` goes to `hook`,
 * which starts inactive, so its place after the first finds matters.
 */
export default {
  win: [
    ...seekAll(1),
    wait(0.8),
    ...seekAll(3),
    wait(0.8),
    seek('3_touchShowNode', [swipe('3_touchShowNode', 0, -60)]),
    ...seekAll(5),
    wait(0.8),
    seek('5_touchShowNode', [swipe('5_touchShowNode', 80, 0)]),
    seek('fallen'),
    wait(0.8),
    seek('fallen', [drag('fallen', 'rider')]),
    seek('satchel'),
    wait(0.8),
    seek('satchel', [drag('satchel', 'hook')]),
    seek('parcel', [drag('parcel', 'eater')]),
    wait(0.8),
    seek('parcel', [drag('parcel', '7_touchShowNode')]),
    ...seekAll(7),
    wait(1),
    ...seekAll(1, 10, 21, 11),
    wait(0.6),
    ...seekAll(11),
    wait(0.6),
    ...seekAll(11),
    seek('102_touchShowNode', [swipe('102_touchShowNode', 90, 0, 0.3)]),
    wait(0.3),
    ...seekAll(2),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 0, 90, 0.3)]),
    wait(0.3),
    ...seekAll(4),
  ],
} satisfies Solution;
