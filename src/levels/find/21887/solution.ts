/*
 * Gives the winning moves for the level in playing order, as one flat list of finds, taps, drags,
 * swipes and waits. Names must match those in scene.ts.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Repeats are separate moves: the curtain is swiped 112 sideways once before 'roll' and once more
 * before 'wilted', and 'night' is sought twice.
 */
export default {
  win: [
    ...seekAll(2, 5, 7, 10),
    seek('vampire'),
    wait(1),
    seek('spare'),
    wait(1),
    seek('spare', [drag('spare', 'gap')]),
    wait(0.5),
    seek('barrel'),
    wait(1),
    seek('barrel', [drag('barrel', 'vampire')]),
    wait(1),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 112, 0, 0.4)]),
    wait(1),
    seek('roll'),
    wait(0.5),
    ...seekAll(7, 8),
    seek('vampire', [drag('shades', 'vampire')]),
    wait(1),
    seek('bare', [drag('shades', 'bare')]),
    wait(0.5),
    seek('night'),
    wait(1),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 112, 0, 0.4)]),
    wait(0.5),
    seek('wilted'),
    wait(1),
    seek('night'),
    wait(0.5),
    ...seekAll(3),
  ],
} satisfies Solution;
