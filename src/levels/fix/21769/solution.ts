/*
 * Lists one winning run and two losing ones, each of which taps touch1, the judging tap, as its
 * last move. The order follows what the fixes bring out: touch_2 comes before the drags of move_1,
 * which that tap shows.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

/**
 * The second losing run uses up both sets of clothes before it is judged.
 */
export default {
  win: inTurn(
    drag('move_10', 'item_4'),
    drag('move_5', 'item_4'),
    drag('move_6', 'item_8'),
    drag('move_10', 'item_5'),
    drag('move_11', 'item_8'),
    drag('move_7', 'item_2'),
    drag('move_7', 'move_12'),
    drag('move_8', 'move_12'),
    drag('move_3', 'item_3'),
    drag('move_4', 'item_3'),
    tap('touch_4'),
    tap('touch_5'),
    drag('move_2', 'item_2'),
    drag('move_9', 'item_2'),
    drag('move_9', 'item_9'),
    drag('move_12', 'item_1'),
    drag('move_8', 'item_7'),
    tap('touch_2'),
    drag('move_1', 'item_2'),
    drag('move_1', 'item_1'),
    tap('touch_3'),
    tap('touch_1'),
    drag('move_13', 'item_12'),
    drag('move_14', 'item_12'),
    tap('touch1'),
    wait(0.5),
  ),
  lose: [inTurn(tap('touch1')), inTurn(drag('move_6', 'item_4'), drag('move_5', 'item_2'), tap('touch1'))],
} satisfies Solution;
