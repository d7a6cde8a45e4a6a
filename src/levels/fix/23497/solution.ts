/*
 * Lists the finger moves that win one level, handed to inTurn in playing order. Some moves come
 * twice, such as the tap on b_gm_hand_box, with others in between, so a repeat is no slip. Half a
 * second's wait ends it.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('b_gm_hand_box'),
    drag('bm_bag_box', 'b_head'),
    drag('hn1', 'groomsman'),
    tap('b_gm_hand_box'),
    drag('groomsman', 'groomsman2', { grip: [0, 190] }),
    swipe('br_head_box', 50, 0),
    tap('bm_hand_box'),
    drag('redPacket2', 'bride_box'),
    drag('bm_bag_box', 'b_head'),
    drag('bridesmaid', 'bride', { grip: [0, 330], at: [0, 330] }),
    swipe('lamp', 0, 50),
    drag('new_photo', 'old_photo'),
    swipe('b_bg_hand_box', -50, 0),
    swipe('pocket', 0, 50),
    drag('redPacket1', 'bed_box'),
    swipe('b_head_box', -50, 0),
    tap('hn2'),
    swipe('b_head_box', -50, 0),
    tap('hn3'),
    drag('shoe', 'foot'),
    wait(0.5),
  ),
} satisfies Solution;
