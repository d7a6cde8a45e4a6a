import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('move_1', 'item_head'),
    drag('move_2', 'item_head'),
    drag('move_11', 'item_5'),
    drag('move_3', 'item_head'),
    tap('touch_104'),
    drag('move_4', 'item_head'),
    drag('move_6', 'item_6'),
    drag('move_11', 'item_5'),
    drag('move_role', 'item_7'),
    tap('touch_108'),
    drag('move_8', 'body'),
    drag('move_role', 'item_7'),
    drag('move_9', 'body'),
    tap('touch_110'),
    drag('move_10', 'body'),
    wait(0.5),
  ),
  lose: [inTurn(drag('move_11', 'body'))],
} satisfies Solution;
