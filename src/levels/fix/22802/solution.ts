/*
 * Plays the level to its end, with some moves made too early on purpose.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The first three moves earn nothing: 'four_leg' and 'five_hand_box' wait for fix 4, and no fix
 * takes the gift on 'girl_box'. A positive second number swipes upwards.
 */
export default {
  win: inTurn(
    swipe('four_leg', 0, -50),
    tap('five_hand_box'),
    drag('gift', 'girl_box'),
    drag('backdrop', 'backdrop', { grip: [-200, 180], at: [-520, 180] }),
    swipe('three_face_box', 50, 0),
    swipe('five_wawa_box', 0, 50),
    drag('wawa', 'girl_box'),
    swipe('four_leg', 0, -50),
    tap('five_hand_box'),
    swipe('three_yd_box', 0, 50),
    drag('rabbit', 'girl_box'),
    swipe('three_leg_box', 0, 50),
    swipe('five_face_box', 50, 0),
    swipe('four_face_box', -50, 0),
    drag('gift', 'five_wawa_box'),
    swipe('four_face_box', -50, 0),
    drag('five_necklace', 'three_necklace'),
    tap('three_good_hair_box'),
    wait(0.5),
  ),
} satisfies Solution;
