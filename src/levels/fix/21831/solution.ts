/*
 * Plays the level to its win as one ordered chain of moves, addressed by the names given in
 * `scene.ts`. Repeated steps are no duplicates: the towel goes to `dirty`, then to the water, then
 * to `dirty` again.
 */
import { depends, drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * An inactive `bucket` and one that is not found both lead to `right_right_hand`.
 */
export default {
  win: inTurn(
    drag('mid_rightHand_branch', 'mound'),
    wait(1),
    drag('bucket', 'mid_rightHand_branch'),
    swipe('left_right_braid', -60, 10),
    swipe('left-body', 60, 0),
    drag('mouthL', 'spadeStick'),
    swipe('mid_lovely_mouth', 0, -50),
    drag('mid_rightHand_branch', 'mid_rightHand'),
    swipe('mid_lovely_mouth', 0, -50),
    tap('btnDudu'),
    tap('bag'),
    drag('btnPowder', 'dirty'),
    // The water is where the bucket is.
    depends((level) => [drag('btnPowder', level.find('bucket')?.activeInTree ? 'bucket' : 'right_right_hand')]),
    drag('btnPowder', 'dirty'),
    swipe('eyeBox', 0, -50),
    tap('left_forehead'),
    drag('bucket', 'right_right_hand'),
    tap('btnDudu'),
    tap('left_forehead'),
    swipe('eyeBox', 0, -50),
    swipe('right_sleeve', 0, 60),
    drag('plaster', 'right_sleeve'),
    tap('right_sleeve'),
    wait(0.5),
  ),
} satisfies Solution;
