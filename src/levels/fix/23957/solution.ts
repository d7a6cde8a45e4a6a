/*
 * Wins the level, and on the way tries moves whose needs are not yet met, such as blue_b_love
 * before the razor is used. Later the order is blue_hand, black_b_foot, blue_b_body,
 * black_g_face_box, as each needs the one before.
 */
import { drag, inTurn, type Solution, swipe, tap, twist, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('rubbish'),
    swipe('red_g_body', 50, 0),
    drag('take_eyeglasses', 'red_g_box'),
    tap('red_g_box'),
    tap('blue_b_love'),
    drag('razor', 'razor_box'),
    swipe('brown_g_face_box', -50, 0),
    tap('blue_b_love'),
    tap('black_g_face_box'),
    tap('blue_b_body'),
    swipe('black_b_foot', -50, 0),
    tap('fist'),
    swipe('blue_hand', 0, -50),
    swipe('black_b_foot', -50, 0),
    tap('blue_b_body'),
    tap('black_g_face_box'),
    swipe('black_b_body_box', 0, 50),
    twist('black_b_cap'),
    wait(0.5),
  ),
} satisfies Solution;
