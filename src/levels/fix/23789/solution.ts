/*
 * Plays the level to its end, with six moves made too early and repeated once their conditions are
 * met. The swipe on gl_face_box both opens and closes the play, because that guest turns round
 * last.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    swipe('gl_face_box', -50, 0),
    tap('m_finger_box'),
    swipe('nohair_box', 0, -50),
    tap('gr_bad_face'),
    swipe('gr_hand', 0, -50),
    drag('gr_cloth_san', 'gr_cloth_san_box'),
    swipe('gr_hand', 0, -50),
    swipe('gr_body', 50, 0),
    tap('peek'),
    swipe('gr_body', 50, 0),
    tap('m_finger_box'),
    swipe('m_foot_box', 0, -50),
    swipe('m_hand_box', -50, 50),
    swipe('nohair_box', 0, -50),
    tap('gl_finger_box'),
    swipe('gl_foot_box', 0, -50),
    drag('shoe', 'gl_shoe'),
    swipe('gl_foot_box', 0, -50),
    swipe('gl_face_box', -50, 0),
    wait(0.5),
  ),
} satisfies Solution;
