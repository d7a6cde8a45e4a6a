/*
 * Plays the level through to its win as one ordered run of drags, swipes, taps and waits. Some
 * moves come twice, word for word, with other steps between them, so the run is not a set to sort
 * or thin out.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    swipe('lg_glasses_box', 50, 0),
    drag('snowball', 'snow', { at: [0, 60] }),
    drag('thermo', 'leftBoy', { at: [0, 150] }),
    wait(1),
    drag('thermo', 'fish'),
    swipe('lg_glasses_box', 50, 0),
    swipe('lg_scarf_box', 0, 50),
    drag('cream_box', 'lg_red'),
    swipe('lb_scarf_white', 0, 50),
    drag('lb_cap_wrong', 'rb_cap_wrong'),
    tap('lb_hand'),
    drag('right', 'left_right', { grip: [0, 330], at: [0, 330] }),
    swipe('rg_hand_right', 0, -50),
    swipe('rg_hand_left', 50, 0),
    drag('button_move', 'snow', { at: [0, 100] }),
    tap('light'),
    drag('snowball', 'snow', { at: [0, 60] }),
    drag('button_move', 'snow', { at: [0, 100] }),
    swipe('rg_black_box', 0, 50),
    wait(0.5),
  ),
} satisfies Solution;
