/*
 * Plays the level to the win, with some moves made too early on purpose, and then to a loss.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * Early moves only earn a remark or nothing: makeup dropped before the giant is fed just drips, so
 * it comes again after `blob`. The loss pulls the hand up by 60, past the 30 that its rule asks
 * for.
 */
export default {
  win: inTurn(
    tap('gm_finger_box'),
    swipe('br_hair_box_L', 60, 0),
    tap('bm_hand'),
    swipe('gm_body_box', 0, 60),
    swipe('gm_face', 50, 0),
    swipe('gm_body_box', 0, 60),
    swipe('gm_body_box', 0, 60),
    // By his coat, and past her.
    drag('bridegroom', 'bride', { grip: [0, 130], at: [-60, 130] }),
    swipe('br_hair_box_L', 60, 0),
    tap('br_hair_box_R'),
    drag('shaver_top', 'br_mustache'),
    ...[1, 2, 3, 4].map(() => tap('br_cloth_box')),
    drag('makeup', 'b_face2'),
    drag('headwear_top', 'bridegroom', { at: [0, 200] }),
    drag('headwear_top', 'b_headwear'),
    drag('makeup', 'b_face2'),
    drag('stone_top', 'giant'),
    drag('blob', 'giant'),
    drag('makeup', 'b_face2'),
    drag('stone_top', 'b_stone'),
    tap('bm_hand'),
    tap('dress_box', { hold: 0.8 }),
    wait(0.5),
  ),
  lose: [[wait(1), swipe('b_hand', 0, 60)]],
} satisfies Solution;
