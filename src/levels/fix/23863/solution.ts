/*
 * Plays the level through in one fixed order of moves.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * Order counts here: g2_cloth_move goes to g2_cloth twice, once before and once after
 * g1_cloth_move reaches g1_cloth_box.
 */
export default {
  win: inTurn(
    drag('g1_mask_move', 'g1_mask'),
    drag('g1_cloth_move', 'g2_cloth'),
    drag('g2_cloth_move', 'g2_cloth'),
    tap('key'),
    tap('spoon_box'),
    drag('g1_cloth_move', 'g1_cloth_box'),
    drag('g2_cloth_move', 'g2_cloth'),
    drag('food_veg', 'plate_box'),
    tap('g2_face_box'),
    tap('price'),
    swipe('m1_red', -50, 0),
    tap('food_bad'),
    tap('bag_open_box'),
    swipe('m1_body_box', 0, -50),
    wait(0.5),
  ),
} satisfies Solution;
