/*
 * Plays the level once to the win and once to a loss, with pauses between the moves.
 */
import { drag, type Solution, swipe, tap, twist, wait } from '../../../common/level/moves.ts';

const rest = wait(0.6);

/**
 * The path starts on the hairpin: 4 - 26 = -22 and -226 + 426 = 200. It ends at fur height, as
 * -124 lies within 33 of -330 + 202 = -128.
 */
export default {
  win: [
    wait(3),
    drag('rabbit', 'lotus'),
    wait(4),
    tap('rabbit_fur_box'),
    wait(2),
    // Out to the left, and over to her in one go.
    {
      do: 'path',
      on: 'people',
      through: [
        [-22, 200],
        [-62, 200],
        [226, -124],
      ],
      seconds: 0.6,
    },
    rest,
    swipe('skin', 0, 50),
    wait(2),
    tap('snake_forehead'),
    rest,
    tap('cat'),
    wait(2.6),
    swipe('snake_cover', 0, 50),
    wait(2.4),
    twist('snake_tail', -40),
    rest,
    drag('riband', 'fox_face_box'),
    rest,
    ...[2, 1, 3].flatMap((n) => [drag(`fox_tail_unfinish${n}`, 'fox_tail_finish'), rest]),
    wait(3),
  ],
  lose: [[wait(3), drag('powderCase', 'fox_face')]],
} satisfies Solution;
