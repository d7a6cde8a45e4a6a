import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('touch_4'),
    tap('touch_5'),
    tap('touch_2'),
    drag('move_1', 'item_1'),
    drag('move_2', 'item_2'),
    drag('move_3', 'item_3'),
    drag('move_4', 'item_3'),
    drag('move_6', 'item_8'),
    drag('move_7', 'boy'),
    drag('move_8', 'move_12'),
    drag('move_9', 'item_9'),
    drag('move_10', 'item_5'),
    drag('move_11', 'perch'),
    drag('move_12', 'item_1'),
    drag('move_13', 'item_12'),
    drag('move_14', 'item_12'),
    tap('touch1'),
    wait(0.5),
  ),
  lose: [inTurn(tap('touch1'))],
} satisfies Solution;
