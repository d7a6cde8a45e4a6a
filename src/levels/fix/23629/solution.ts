import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('gl_hand_box'),
    swipe('gl_face_box', -50, 0),
    drag('cupR', 'cupL'),
    drag('gl_cloth', 'man_cloth'),
    drag('man_silk', 'gl_slik'),
    swipe('gm_face', 50, 0),
    swipe('man_cap', -50, 50),
    tap('gm_hair_box'),
    swipe('gm_cloth_box', 0, 50),
    tap('man_hand_box'),
    swipe('man_foot_box', 50, 0),
    drag('gm_foot_left', 'gm_foot_right'),
    tap('mace_box'),
    wait(0.5),
  ),
} satisfies Solution;
