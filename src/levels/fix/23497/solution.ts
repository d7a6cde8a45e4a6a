import { depends, drag, inTurn, type Move, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/** To whoever has none yet. */
const give = (packet: string): Move =>
  depends((level) => [drag(packet, level.find('bed_box')?.active ? 'bed_box' : 'bride_box')]);

export default {
  win: inTurn(
    swipe('br_head_box', 50, 0),
    tap('bm_hand_box'),
    drag('bm_bag_box', 'b_head'),
    drag('bridesmaid', 'bride', { grip: [0, 330], at: [0, 330] }),
    give('redPacket2'),
    swipe('lamp', 0, 50),
    drag('new_photo', 'old_photo'),
    tap('b_gm_hand_box'),
    drag('groomsman', 'groomsman2', { grip: [0, 190] }),
    swipe('b_bg_hand_box', -50, 0),
    swipe('pocket', 0, 50),
    give('redPacket1'),
    swipe('b_head_box', -50, 0),
    tap('hn1'),
    tap('hn2'),
    tap('hn3'),
    drag('shoe', 'foot'),
    wait(0.5),
  ),
} satisfies Solution;
