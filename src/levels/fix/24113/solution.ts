/*
 * Wins by a run that also tries moves which merely get an answer, such as the slippers on `area4`;
 * loses by mending the first trouble and then waiting for 20.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('move1'),
    drag('move1', 'area1'),
    tap('area2'),
    tap('click2'),
    drag('move2', 'area2'),
    tap('shadow', { at: [-40, 0] }),
    tap('curtain'),
    swipe('DSlide3', 0, -50),
    drag('slippers', 'area4'),
    tap('feet'),
    drag('move4', 'area4'),
    drag('move5', 'area4'),
    drag('move5', 'area5'),
    tap('curtainBlown'),
    swipe('curtainBlown', 0, -50),
    swipe('RSlide6', 50, 0),
    wait(0.5),
  ),
  lose: [inTurn(drag('move1', 'area1'), wait(20))],
} satisfies Solution;
