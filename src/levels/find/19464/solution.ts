/*
 * Plays the level through to a win as one flat list of moves, with waits between steps that need
 * time to take effect. Order matters: a cover is swiped, turned, dragged or broken before seekAll
 * asks for the find beneath it, and the leaf and the letter come last.
 */
import { drag, type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek, twist } from '../../../common/level/moves.ts';

/**
 * Drags the hammer onto one block and lets 0.4 pass. After crack(1) find 1 can be sought at once;
 * after crack(2) and crack(10) bite and sweet still need moves.
 */
const crack = (id: number): Move[] => [seek('hammer', [drag('hammer', `ice${id}`)]), wait(0.4)];

/**
 * flatMap keeps each move beside its own wait: 101, wait, 102, wait. Find 7 is asked for three
 * times running.
 */
export default {
  win: [
    seek('door'),
    wait(0.4),
    ...['101', '102'].flatMap((thing) => [seek(thing, [swipe(thing, 20, -200)]), wait(0.5)]),
    ...seekAll(4, 5, 7, 7, 7),
    seek('crock'),
    wait(1),
    seek('crock', [twist('crock', 130)]),
    wait(0.4),
    ...seekAll(6),
    seek('carton', [drag('carton', 'boss')]),
    wait(1),
    ...['cabbage', 'leaves'].flatMap((thing) => [seek(thing), wait(0.3)]),
    ...seekAll(9),
    seek('lid'),
    wait(1),
    seek('lid', [drag('lid', 'boss')]),
    wait(1),
    ...seekAll(12),
    seek('melon'),
    wait(1),
    seek('hammer', [drag('hammer', 'melon')]),
    wait(0.4),
    seek('halves'),
    wait(0.3),
    ...seekAll(3),
    ...crack(1),
    ...seekAll(1),
    ...crack(2),
    seek('bite'),
    wait(1),
    seek('bite', [drag('bite', 'boss')]),
    wait(1),
    ...crack(10),
    seek('hammer', [drag('hammer', 'sweet')]),
    wait(1),
    seek('sweet', [drag('sweet', 'mouth')]),
    wait(1),
    // what hangs outside, when all the rest is out
    seek('leaf'),
    wait(0.4),
    seek('letter'),
  ],
} satisfies Solution;
