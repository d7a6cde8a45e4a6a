/*
 * Plays the level to its end. Of the seven moves before the whistle is tapped, two try the ball
 * clues and five come before the repairs they need; those five return later. Swipes give x, then
 * y, with up as positive.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('dirty'),
    drag('clean', 'basketball_big'),
    tap('rg1_face'),
    swipe('rg2_foot_box', -50, 0),
    swipe('rg2_face_box', 50, 0),
    drag('razor_move', 'hircus2'),
    swipe('lg_hand_right_box', 0, 50),
    tap('harelip'),
    swipe('lg_hand_right_box', 0, 50),
    swipe('lg_hand_left_box', 0, -50),
    swipe('m2_head_box', 50, 0),
    drag('basketball', 'basketball_big'),
    swipe('m1_hair_box', 50, 0),
    drag('razor_move', 'hircus2'),
    drag('razor_move', 'hircus1'),
    tap('rg1_face'),
    swipe('rg2_face_box', 50, 0),
    swipe('rg1_foot_box', -50, 0),
    swipe('rg2_foot_box', -50, 0),
    wait(0.5),
  ),
} satisfies Solution;
