/*
 * Scripts a winning and a losing run through the scene.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The hidden finds wait for a move: the chain is swiped before 7, 15 goes to the dust before 8,
 * and 2 and 10 follow the drawer.
 */
export default {
  win: [
    ...[1, 3, 4, 5].flatMap((id) => [...seekAll(id), wait(0.5), ...seekAll(id)]),
    ...seekAll(6, 9),
    seek('chain'),
    wait(1),
    seek('chain', [swipe('chain', 0, -70, 0.3)]),
    wait(0.4),
    ...seekAll(7),
    seek('15', [drag('15', 'dust')]),
    wait(0.4),
    ...seekAll(8),
    seek('key', [drag('key', 'drawer')]),
    wait(2),
    seek('16'),
    wait(2),
    seek('16', [drag('16', 'drawer')]),
    wait(0.4),
    ...seekAll(2, 10),
  ],
  lose: [[...seekAll(12, 13), wait(4)]],
} satisfies Solution;
