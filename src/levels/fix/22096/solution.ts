/*
 * Lists the moves that win the level, in order and closed by a half-second wait, and the single
 * drag that loses it. The win takes move_11 to item_5, twice; the loss takes it straight to the
 * body.
 */
import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('move_2', 'brow'),
    drag('move_1', 'item_head'),
    drag('move_3', 'cheekL'),
    drag('move_3', 'brow'),
    drag('move_3', 'suit', { at: [0, 40] }),
    drag('move_2', 'cheekL'),
    drag('move_2', 'brow'),
    drag('move_11', 'item_5'),
    drag('move_3', 'cheekR'),
    drag('move_9', 'hair'),
    tap('touch_104'),
    drag('move_4', 'hair'),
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
