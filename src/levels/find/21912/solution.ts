/*
 * Plays one win, from the first drop to the call, and one loss, where submit is tapped after a
 * single drop.
 */
import { drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The pause lets a drop take effect before the next move relies on it: the tiles, for one, need
 * the `bared` that dropping the bag sets.
 */
const put = (thing: string, place: string): Move[] => [drag(thing, place), wait(0.4)];

export default {
  win: [
    ...put('bones', 'trash'),
    ...put('papers', 'trash'),
    ...put('bag', 'item_zaji'),
    ...[1, 2, 3, 4, 5].flatMap((n) => put(`piece${n}`, 'item3_0')),
    seek('106_touchShowNode'),
    wait(0.5),
    ...put('towel', '106_touchShowNode'),
    ...put('towel', 'seal'),
    seek('item_waiter', put('mop', 'item_waiter')),
    seek('seal', put('seal', 'trash')),
    wait(0.8),
    ...put('seal', 'item_freezer'),
    wait(1),
    ...put('pot', 'item_freezer'),
    tap('5_touchShowNode'),
    wait(0.4),
    ...[1, 2, 3, 4, 5].flatMap((n) => [swipe(`line${n}`, -90, 0), wait(0.3)]),
    wait(7),
    tap('submit'),
  ],
  lose: [[...put('bones', 'trash'), tap('submit')]],
} satisfies Solution;
