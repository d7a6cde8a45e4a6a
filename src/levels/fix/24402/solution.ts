/*
 * Plays one winning run, mixed with moves made too early to count, so it also exercises the needs
 * set in index.ts.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The first swipe on p4_hand comes before fix 9 and cannot count; the one after p4_forehead does.
 * The last two swipes on earrings loosen it, then take it off.
 */
export default {
  win: inTurn(
    tap('p1_face'),
    drag('scissors', 'earrings'),
    swipe('p5_collar', 50, 0),
    swipe('p4_hand', 0, -50),
    drag('lighter', 'fire'),
    tap('p3_love'),
    swipe('earrings', 0, 50),
    drag('scissors', 'p5_fringe'),
    tap('p1_face'),
    swipe('p1_press', 0, 50),
    drag('rose2', 'rosebox2'),
    drag('rose1', 'rosebox1'),
    swipe('p4_forehead', 0, -50),
    swipe('p4_hand', 0, -50),
    swipe('p5_collar', 50, 0),
    swipe('p2_eyes', -50, 0),
    drag('lighter', 'fire'),
    swipe('p2_eyes', -50, 0),
    swipe('earrings', 0, 50),
    swipe('earrings', 0, -50),
    tap('p3_love'),
    tap('p2_love'),
    wait(0.5),
  ),
} satisfies Solution;
