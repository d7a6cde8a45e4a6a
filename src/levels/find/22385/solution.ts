/*
 * Plays the level to a win as one flat list of moves. Things are handed over first, then come the
 * taps, the hammer, the cups and the swiped sack, and the finds are collected last.
 */
import { drag, type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * The wait belongs to the hand-over, so the next move does not start at once.
 */
const lend = (thing: string, to: string): Move[] => [seek(thing, [drag(thing, to)]), wait(1.2)];

export default {
  win: [
    // The groom would rather not.
    ...lend('cabbage', 'groom'),
    ...lend('ring', 'bride'),
    ...lend('cabbage', 'bride'),
    ...lend('poncho', 'bride'),
    ...lend('scarf', 'aisle'),
    ...lend('news', 'grandma'),
    ...['speaker', 'loaf', 'button', 'button', 'button', 'glass'].flatMap((name) => [seek(name), wait(0.8)]),
    seek('hammer', [drag('hammer', 'groom')]),
    wait(1.6),
    seek('hammer', [drag('hammer', '6_touchShowNode')]),
    wait(1.2),
    ...lend('cups', 'groom'),
    seek('smoveNode', [swipe('smoveNode', -90, 0, 0.3)]),
    wait(0.3),
    ...seekAll(12),
  ],
} satisfies Solution;
