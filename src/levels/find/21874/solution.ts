/*
 * Lists, in playing order, the moves that win the level, with waits between them for what each
 * move sets going.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Returns a list, so callers spread it: close(7, 'img_phone') seeks 7_touchShowNode, waits 0.4,
 * taps img_phone, then waits 1.2 before the next move.
 */
const close = (id: number, picture: string) => [seek(`${id}_touchShowNode`), wait(0.4), tap(picture), wait(1.2)];

/**
 * The order matters: node_wall is sought before 3, which is hidden at the same spot, and 101 is
 * swiped before 6.
 */
export default {
  win: [
    seek('img_lingdai'),
    seek('node_wall'),
    wait(0.3),
    ...seekAll(2, 3, 4),
    wait(1),
    ...seekAll(9),
    wait(1),
    ...seekAll(10),
    wait(1),
    seek('jia', [drag('jia', 'yi')]),
    wait(0.5),
    ...seekAll(10),
    seek('apples', [drag('apples', '4_touchShowNode')]),
    wait(1),
    seek('101_touchShowNode', [swipe('101_touchShowNode', 0, 90, 0.4)]),
    wait(0.3),
    ...seekAll(6),
    seek('5_touchShowNode'),
    wait(0.4),
    drag('train', 'other'),
    wait(1.4),
    ...close(7, 'img_phone'),
    ...close(8, 'img_save'),
    seek('chain', [drag('chain', 'drain')]),
  ],
} satisfies Solution;
