/*
 * Lists the moves that win the level, run one after another. The dog is dragged to dog_pen_box
 * before and after both curtains are swiped, so keep the order.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('gma_hair'),
    tap('hotTea'),
    drag('dog', 'dog_pen_box', { grip: [0, 60] }),
    swipe('curtainR', 50, 0),
    swipe('curtainL', -50, 0),
    drag('dog', 'dog_pen_box', { grip: [0, 60] }),
    swipe('gpa_hair_box', 0, 50),
    drag('cosy', 'hotTea'),
    swipe('gd_body', -50, 0),
    swipe('kz1', 50, 0),
    drag('besom', 'corner'),
    swipe('hand_box', 50, 0),
    swipe('gpa_shoes', 0, 50),
    tap('gpa_buttons'),
    tap('gma_hair'),
    tap('desk', { hold: 0.8 }),
    wait(0.5),
  ),
} satisfies Solution;
