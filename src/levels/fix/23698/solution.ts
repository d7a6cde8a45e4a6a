/*
 * Lists winning moves in an order that the fixes accept: the four broken names first, since the
 * door needs fix 4, then the toilet, the book and the phone, each of which needs the one before.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * With y counted upward, a drag of -70 goes down and one of 70 up. The drags of scene1_da, xiao
 * and scene3_tian mend nothing; they go the way that calls somebody to the van, and the label
 * stays open for the right move after them.
 */
export default {
  win: inTurn(
    drag('scene1_da', 'scene1_da', { at: [0, -60] }),
    drag('li', 'li', { at: [0, -70] }),
    drag('xiao', 'xiao', { at: [0, -70] }),
    drag('scene2_dan_top', 'scene2_dan_top', { at: [0, 70] }),
    drag('da', 'da', { at: [0, 70] }),
    drag('scene3_tian', 'scene3_tian', { at: [0, 60] }),
    drag('shi', 'shi', { at: [0, 70] }),
    drag('scene4_ba', 'scene4_ba', { at: [0, 70] }),
    tap('door_close'),
    drag('toilet', 'front'),
    drag('book', 'waimaiyuan_box'),
    swipe('pocket_box', 0, 60),
    wait(0.5),
  ),
} satisfies Solution;
