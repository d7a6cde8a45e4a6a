/*
 * Plays the level through its named handles; `lose` makes one drag and then only waits.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * `win` takes detours on purpose, such as move2 onto area1 at the start, which changes nothing for
 * good. The two drags of move1 onto area1 are both needed.
 */
export default {
  win: inTurn(
    drag('move2', 'area1'),
    drag('move1', 'area1'),
    drag('move1', 'area1'),
    drag('move1', 'area2'),
    drag('move2', 'area2'),
    drag('move2', 'ren2', { at: [0, 250] }),
    swipe('USlide3', 0, 50),
    tap('click4'),
    swipe('DSlide2', 0, -50),
    drag('move5', 'area4'),
    tap('heat2'),
    drag('move2', 'move7'),
    drag('move5', 'move7'),
    tap('kongtiao'),
    drag('move7', 'area5'),
    wait(0.5),
  ),
  lose: [inTurn(drag('move1', 'area1'), wait(20))],
} satisfies Solution;
