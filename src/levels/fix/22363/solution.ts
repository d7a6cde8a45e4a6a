/*
 * Plays the level through to the win, one move after the other.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * Order matters, and some moves come twice: the mirror goes to cowgirl before and after the tap on
 * c_eye_box, and manBox is swiped again once the pen has been dropped on bird1Box.
 */
export default {
  win: inTurn(
    drag('mirrorBox', 'cowgirl', { at: [0, 150] }),
    swipe('manBox', 50, 0),
    swipe('penBox', 0, 50),
    drag('pen', 'g_word_box'),
    drag('moveHairpin', 'g_word_box'),
    drag('pen', 'bird1Box'),
    swipe('manBox', 50, 0),
    tap('c_eye_box'),
    drag('mirrorBox', 'cowgirl', { at: [0, 150] }),
    drag('cc_cloth', 'girl_body'),
    swipe('m_noHair', 0, -50),
    swipe('left_w', 0, 50),
    swipe('right_w', 0, 50),
    swipe('m_noHair', 0, -50),
    swipe('m_cloth_cover', 0, 50),
    swipe('bird3Box', -50, 0),
    drag('egg', 'g_hungry'),
    swipe('m_cloth_cover', 0, 50),
    tap('babyBox'),
    tap('g_cover1'),
    wait(0.5),
  ),
} satisfies Solution;
