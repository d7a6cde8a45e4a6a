/*
 * Plays the level through from first move to last, one move after another.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * Order matters: several moves, such as 'desk' onto 'man_winGlass', come twice with others between
 * them. The strings must match names in scene.ts, where 'desk' is the cup.
 */
export default {
  win: inTurn(
    swipe('man_head', -50, 0),
    drag('desk', 'man_winGlass'),
    drag('trashcan_cover', 'trashcanPos'),
    drag('desk', 'man_winGlass'),
    tap('girl_hand_lock'),
    tap('boy_hand_love'),
    swipe('bag', 0, 50),
    drag('lifter', 'woman_nose_box'),
    drag('tissue', 'boy_tears'),
    drag('bowl', 'buddha'),
    swipe('woman_leg', 0, -50),
    drag('bowl', 'buddha'),
    swipe('man_head', -50, 0),
    tap('girl_hand_lock'),
    swipe('girl_dress', 0, -50),
    tap('girl_mouth'),
    drag('tissue', 'boy_tears'),
    swipe('boy_cloth', 0, -50),
    tap('boy_hand_love'),
    swipe('boy_cloth', 0, -50),
    wait(0.5),
  ),
} satisfies Solution;
