/*
 * Plays the level through in one fixed order, using the node names of the scene. Some gestures
 * come twice: `p1_body_lie` is held for 1.2 seconds both before and after the tap on `pump`.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    swipe('p2_right_hand', 0, 50),
    swipe('p2_face', -50, 0),
    tap('p2_tag'),
    drag('flower_move', 'flower2'),
    drag('silk_box', 'flower2'),
    wait(1),
    tap('p1_body_lie', { hold: 1.2 }),
    tap('pump'),
    swipe('p2_right_hand', 0, 50),
    tap('p1_body_lie', { hold: 1.2 }),
    drag('flower_move', 'flower2'),
    swipe('yard/plate', 40, -30),
    tap('p2_tag'),
    swipe('p1_shoulder_box', 0, 50),
    tap('hircus', { hold: 1.2 }),
    swipe('car_door', 50, 0),
    tap('broken_box', { hold: 1.2 }),
    drag('silk_box', 'silk'),
    wait(0.5),
  ),
} satisfies Solution;
