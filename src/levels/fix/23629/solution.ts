import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/** She blames him, he blames her, and both of them the umpire. */
export default {
  win: inTurn(
    tap('mace_box'),
    swipe('man_foot_box', 50, 0),
    swipe('gm_face', 50, 0),
    swipe('man_cap', -50, 50),
    swipe('gm_cloth_box', 0, 50),
    drag('gm_foot_left', 'gm_foot_right'),
    drag('gl_cloth', 'man_cloth'),
    swipe('gm_face', 50, 0),
    swipe('man_foot_box', 50, 0),
    tap('mace_box'),
    tap('gl_hand_box'),
    swipe('gl_face_box', -50, 0),
    drag('cupR', 'cupL'),
    drag('man_silk', 'gl_slik'),
    swipe('man_cap', -50, 50),
    tap('gm_hair_box'),
    swipe('gm_cloth_box', 0, 50),
    tap('man_hand_box'),
    drag('gm_foot_left', 'gm_foot_right'),
    wait(0.5),
  ),
} satisfies Solution;
