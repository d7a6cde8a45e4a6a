import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('61', 'item_2'),
    drag('7', 'staff'),
    drag('2', 'staff'),
    drag('12', 'staff'),
    drag('6', 'boss'),
    drag('item_6', 'staff'),
    tap('lift'),
    drag('item_8', 'boss'),
    drag('5', 'staff'),
    drag('13', 'staff'),
    wait(0.5),
  ),
} satisfies Solution;
