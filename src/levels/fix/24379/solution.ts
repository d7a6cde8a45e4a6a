/*
 * Plays the level to its win, opening with five moves that match no fix yet. The rest follows the
 * level's `needs`: 5, 11, 12, 3 and 1 in that order, and 6, 7 and 10 likewise.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The tap on `p2_shoulder` comes before its swipe because the remark it brings up is barred once
 * fix 2 is made.
 */
export default {
  win: inTurn(
    drag('pen_move', 'p2_pregnant'),
    swipe('p1_right_hand_box', 50, 0),
    swipe('p3_hand_box', 0, 50),
    swipe('p1_face_look', 50, 0),
    swipe('p3_look_girl', 50, 0),
    tap('p2_shoulder'),
    swipe('p2_shoulder', 0, 50),
    tap('p2_pregnant'),
    swipe('p1_face_look', 50, 0),
    swipe('p1_hand', 50, 0),
    swipe('p3_hand_box', 0, 50),
    swipe('p1_right_hand_box', 50, 0),
    tap('p2_face', { at: [0, -40] }),
    swipe('p3_look_girl', 50, 0),
    tap('p3_look_girl'),
    tap('p3_hand'),
    swipe('p2_hair', 0, 50),
    drag('pen_move', 'pen_stay'),
    wait(0.5),
  ),
} satisfies Solution;
