/*
 * Plays the level through to the end, including moves made too early. A repair counts only once
 * its needs are met, so several pieces are touched twice.
 */
import { inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The first four moves come before their needs: `p1_red_face` waits for '3', `p2_red_face` for
 * '1', `p3_hair` for '2', and `p2_lipPrint` for '5' and '6'. `p3_belly` is likewise pushed once
 * before `p2_p3_silk` gives '12' and once after.
 */
export default {
  win: inTurn(
    tap('p2_red_face', { at: [0, -40] }),
    swipe('p1_red_face', -50, 0),
    swipe('p2_lipPrint', 0, 50),
    tap('p3_hair'),
    swipe('p1_hand', -50, 0),
    tap('p1_hand_box_touch'),
    tap('p1_hand_box_love'),
    swipe('p1_red_face', -50, 0),
    tap('p2_red_face', { at: [0, -40] }),
    swipe('p2_forehead', 0, -50),
    swipe('p2_lipPrint', 0, 50),
    tap('p3_hair'),
    swipe('p3_expression', 0, -50),
    swipe('p3_belly', 0, -50),
    swipe('p2_scarf_box', 0, 50),
    swipe('p2_p3_silk', 0, -50),
    swipe('p3_belly', 0, -50),
    wait(0.5),
  ),
} satisfies Solution;
