/*
 * Plays the level to its win after three moves that do nothing yet. Fix 2 opens 7, 8 and 9, and 8
 * opens 10, 11 and 12; only after 11 can 3 and 6 be made, and 5 waits for 3 and 4.
 */
import { drag, inTurn, type Solution, swipe, tap, twist, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('p1_mouth'),
    swipe('p2_jaw', 0, 50),
    drag('mosquito', 'p3_white'),
    drag('mosquito', 'p2_cheeks'),
    swipe('p1_face_turn', 50, 0),
    tap('p3_pregnancy'),
    twist('p2_suit'),
    swipe('p2_jaw', 0, 50),
    swipe('p1_silk', 0, 50),
    swipe('p2_left_hand', 0, -50),
    tap('p3_pregnancy'),
    swipe('p3_old_face', 0, -50),
    drag('puff', 'p3_white'),
    tap('p1_mouth'),
    tap('p1_cloth'),
    swipe('p1_hand', 0, -50),
    wait(0.5),
  ),
} satisfies Solution;
