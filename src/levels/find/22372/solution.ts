/*
 * Wins the level in an order that meets its `needs`: whatever cools or covers goes first, then the
 * finds that waited for it.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The swipe of -90 passes the cloud rule's `way` of 60. Find 10 follows 7, and 4 follows the
 * stool.
 */
export default {
  win: [
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(0.5),
    ...seekAll(5),
    seek('6_touchShowNode'),
    wait(1),
    seek('lolly'),
    wait(1),
    ...seekAll(6, 9),
    seek('8_touchShowNode'),
    wait(1),
    seek('fan'),
    wait(1),
    ...seekAll(8, 7, 10),
    seek('sun'),
    wait(0.5),
    seek('jumper', [drag('jumper', 'sun')]),
    wait(1),
    seek('mittens', [drag('mittens', 'degrees')]),
    wait(1),
    ...seekAll(1),
    seek('13'),
    wait(1),
    ...seekAll(4),
    seek('smoveNodeTV', [swipe('smoveNodeTV', 0, 90, 0.3)]),
    wait(0.4),
    ...seekAll(2),
  ],
} satisfies Solution;
