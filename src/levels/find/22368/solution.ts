/*
 * Plays the level to its win as one ordered list of moves, with waits where something has to
 * settle first.
 */
import { seekAll } from '../../../common/find/findSolution.ts';
import { drag, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The number alone picks the node: press(13) holds '13_touchShowNodelong' for 0.8.
 */
const press = (id: number) => tap(`${id}_touchShowNodelong`, { hold: 0.8 });

/**
 * Finds 3, 4 and 6 have no seekAll; the pot is dragged onto 6 and the fish onto 4.
 */
export default {
  win: [
    ...seekAll(2),
    tap('yarn'),
    wait(1),
    swipe('yarn', 0, -80),
    wait(0.4),
    ...seekAll(7, 8),
    tap('pot'),
    wait(0.5),
    drag('pot', '6_touchShowNode'),
    wait(0.5),
    drag('fish', '4_touchShowNode'),
    swipe('xiziMove', 0, 60),
    ...seekAll(1),
    swipe('eyeNode', 0, -80),
    ...seekAll(5),
    press(13),
    ...seekAll(9),
    swipe('15_touchShowNodelong', 0, -80),
    wait(0.8),
    press(15),
    wait(0.8),
    ...seekAll(10),
  ],
} satisfies Solution;
