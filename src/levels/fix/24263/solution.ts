/*
 * Plays the level to a win and tries several moves too early on the way, such as seating the lad
 * before the film is spread or tapping the banana before the earphones are in.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The lad is gripped 70 units off his origin.
 */
export default {
  win: inTurn(
    tap('p1_bad_face'),
    drag('p2', 'p2_sit_box', { grip: [0, 70] }),
    drag('film', 'p2_sit_box'),
    drag('p2', 'p2_sit_box', { grip: [0, 70] }),
    tap('p4_lound_face'),
    tap('pingmu'),
    tap('p1_bad_face'),
    drag('p1_cloth_move', 'p4_cloth'),
    tap('p4_lound_face'),
    drag('p1_cloth_move', 'p4_cloth'),
    drag('p1_shoe_move', 'p3_shoe_move'),
    swipe('p1_stockings_right_box', 0, 50),
    swipe('p2_glasses_box2', 0, 50),
    swipe('p3_look_face_box', 50, 0),
    tap('snacks_box2'),
    swipe('p2_glasses_box2', 0, 50),
    swipe('p3_look_face_box', 50, 0),
    swipe('p3_cloth', 0, -50),
    tap('banana'),
    swipe('p3_pocket', 0, 50),
    drag('earphone_box', 'p3_ears'),
    tap('banana'),
    wait(0.5),
  ),
} satisfies Solution;
