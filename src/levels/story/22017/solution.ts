/*
 * Plays the cupboard through to a win: five drags of the lens come first, then the finds, with
 * covers and carried things moved in between.
 */
import { lookAt, seekAll } from '../../../common/find/findSolution.ts';
import { LENS } from '../../../common/find/index.ts';
import { drag, type Solution, seek, swipe, wait } from '../../../common/level/moves.ts';

/**
 * The quilt goes before the bag is dragged, and the lid before 6 is looked at. The homework is
 * swiped twice, and the biscuit is carried to it in between.
 */
export default {
  win: [
    wait(4),
    drag(LENS, 'chengGuo'),
    wait(2),
    drag(LENS, '10_touchShowNode'),
    wait(2),
    drag(LENS, '3_touchShowNode'),
    wait(2),
    drag(LENS, 'biscuit'),
    wait(2),
    drag(LENS, 'role2', { at: [0, 214] }),
    wait(2),
    ...seekAll(8, 1, 2, 3, 7),
    wait(1),
    seek('battery', [drag('battery', '10_touchShowNode')]),
    wait(2),
    seek('socks', [swipe('socks', 90, 0)]),
    seek('quilt', [swipe('quilt', 0, 40)]),
    wait(0.3),
    seek('bag', [drag('bag', 'chengGuo')]),
    seek('homework', [swipe('homework', 90, 0)]),
    wait(2),
    seek('biscuit', [drag('biscuit', 'homework')]),
    wait(0.3),
    seek('homework', [swipe('homework', 90, 0)]),
    seek('lid', [swipe('lid', 0, 40)]),
    wait(0.3),
    ...lookAt(11, 6),
    seek('brooms', [swipe('brooms', 0, -90)]),
    ...lookAt(12),
  ],
} satisfies Solution;
