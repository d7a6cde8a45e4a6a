/*
 * Plays the level in an order its rules accept. The music box is switched off early, because finds
 * 1, 2 and 12 need hush; 9 comes before 12, which it uncovers, and the curtain goes before 4,
 * which in turn brings out the rooster for 1.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    seek('2_touchShowNode'),
    wait(1),
    seek('musicBox'),
    wait(1),
    ...seekAll(2, 9, 10, 11, 12),
    seek('8_touchShowNode'),
    wait(0.6),
    seek('milk', [drag('milk', '8_touchShowNode')]),
    wait(0.6),
    seek('clocks'),
    seek('egg', [drag('egg', 'beauty')]),
    wait(0.6),
    seek('pea'),
    wait(1.6),
    seek('pea', [drag('pea', 'beauty')]),
    wait(0.6),
    seek('towel', [drag('towel', 'beauty')]),
    wait(0.6),
    seek('tv'),
    wait(0.4),
    tap('btnClick_tvShow'),
    wait(1.2),
    seek('lianzi', [swipe('lianzi', 90, 0, 0.3)]),
    wait(0.4),
    ...seekAll(4),
    wait(1.2),
    ...seekAll(1),
  ],
} satisfies Solution;
