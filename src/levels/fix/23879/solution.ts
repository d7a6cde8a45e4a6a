/*
 * Plays the level to its end with fifteen moves in a fixed order, trying some excuses before they
 * are true.
 */
import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

/**
 * `13`, `2`, `item_6` and `5` are each dropped on `staff` once before their `needs` are met.
 * Pouring out the jug sends nobody off, which leaves ten moves for ten colleagues.
 */
export default {
  win: inTurn(
    drag('13', 'staff'),
    drag('7', 'staff'),
    drag('12', 'staff'),
    drag('61', 'item_2'),
    drag('2', 'staff'),
    drag('2', 'tree'),
    drag('2', 'staff'),
    drag('item_6', 'staff'),
    drag('item_8', 'boss'),
    drag('item_6', 'staff'),
    drag('5', 'staff'),
    tap('lift'),
    drag('5', 'staff'),
    drag('6', 'boss'),
    drag('13', 'staff'),
    wait(0.5),
  ),
} satisfies Solution;
