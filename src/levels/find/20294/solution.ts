/*
 * Lists the winning moves in order. The lid and the drawer are moved before finds 4 and 10 are
 * sought, and the gauge is dragged to the ghost first and to the chief last.
 */
import { type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { drag, seek, swipe } from '../../../common/level/moves.ts';

export default {
  win: [
    seek('2_touchShowNode'),
    wait(1),
    ...seekAll(1, 3, 2, 6, 5, 7, 9),
    seek('gauge'),
    wait(1),
    ...seekAll(12),
    seek('lid', [swipe('lid', 0, 90)]),
    wait(0.3),
    ...seekAll(4),
    seek('drawer', [drag('drawer', 'drawer', { at: [0, -80] })]),
    wait(0.3),
    ...seekAll(10),
    wait(1),
    seek('mirrored'),
    wait(1.5),
    seek('gauge', [drag('gauge', 'ghost', { at: [0, 280] })]),
    wait(1.5),
    seek('gauge', [drag('gauge', 'chief', { at: [0, 280] })]),
  ],
} satisfies Solution;
