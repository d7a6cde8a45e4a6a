import { drag, inTurn, type Solution, swipe, tap, twist, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('mid_rightHand_branch', 'mound'),
    drag('bucket', 'mid_rightHand_branch'),
    twist('left_right_braid', 70),
    swipe('left-body', 60, 0),
    drag('mouthL', 'spadeStick'),
    swipe('mid_lovely_mouth', 0, -50),
    drag('mid_rightHand_branch', 'mid_rightHand'),
    swipe('mid_lovely_mouth', 0, -50),
    tap('btnDudu'),
    tap('bag'),
    drag('btnPowder', 'dirty'),
    drag('btnPowder', 'bucket'),
    drag('btnPowder', 'dirty'),
    swipe('eyeBox', 0, -50),
    tap('left_forehead'),
    drag('bucket', 'right_right_hand'),
    tap('btnDudu'),
    tap('left_forehead'),
    swipe('eyeBox', 0, -50),
    swipe('right_sleeve', 0, 60),
    drag('plaster', 'right_sleeve'),
    swipe('right_sleeve', 0, 60),
    wait(0.5),
  ),
} satisfies Solution;
