/*
 * Wins the level while also making some moves too early. The first swipes on m_foot_1 and headBox
 * come before fixes 7 and 2, and the first drag of b_moveGlass before fix 9, so these are repeated
 * once their needs are met.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('fatherBody'),
    drag('b_flower', 'girl1', { at: [0, 150] }),
    swipe('m_foot_1', 50, 0),
    swipe('headBox', 50, 0),
    drag('b_flower', 'm_flower'),
    swipe('g_upBox', 0, 50),
    drag('girl2', 'boy', { grip: [0, 150], at: [0, 150] }),
    tap('boyHandBox'),
    drag('boy', 'girl2', { grip: [0, 120], at: [0, 120] }),
    swipe('headBox', 50, 0),
    swipe('m_foot_1', 50, 0),
    drag('b_moveGlass', 'b_glass'),
    swipe('redBag', 0, 50),
    tap('g_unhappy'),
    drag('pill', 'fatherBody'),
    tap('g_unhappy'),
    swipe('b_handBox', 0, -50),
    drag('b_moveGlass', 'b_glass'),
    tap('motherHairBox'),
    swipe('father_cloth_box', -50, 0),
    wait(0.5),
  ),
} satisfies Solution;
