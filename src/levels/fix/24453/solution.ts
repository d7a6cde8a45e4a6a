import { drag, inTurn, type Solution, swipe, tap, twist, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    swipe('car_door', 50, 0),
    swipe('p2_right_hand', 0, 50),
    tap('p1_body_lie', { hold: 1.2 }),
    swipe('p1_shoulder_box', 0, 50),
    drag('silk_box', 'silk'),
    drag('flower_move', 'flower2'),
    tap('broken_box', { hold: 1.2 }),
    tap('hircus', { hold: 1.2 }),
    tap('p2_tag'),
    swipe('p2_face', -50, 0),
    twist('plate'),
    tap('pump'),
    wait(0.5),
  ),
} satisfies Solution;
