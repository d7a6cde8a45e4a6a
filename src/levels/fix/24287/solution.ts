/*
 * Plays the level through its named handles: `win` is one ordered run, while `lose` makes a single
 * drag and then lets time pass.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The three drags of move7 to tong are each followed by a wait before anything else is touched.
 */
export default {
  win: inTurn(
    drag('move1', 'area1'),
    tap('clickPhone'),
    drag('move3', 'area3'),
    tap('gong'),
    swipe('DSlide4', 0, -50),
    drag('move4', 'area4'),
    drag('bun', 'area4'),
    drag('move7', 'tong', { grip: [0, 150] }),
    wait(0.6),
    drag('RSlide1', 'RSlide1', { grip: [0, 150], at: [80, 150] }),
    drag('move7', 'tong', { grip: [0, 150] }),
    wait(0.6),
    drag('move6', 'desk'),
    drag('move7', 'tong', { grip: [0, 150] }),
    wait(0.5),
  ),
  lose: [inTurn(drag('move1', 'area1'), wait(20))],
} satisfies Solution;
