/*
 * Holds one chain of moves that wins and one that loses. The three changes under the gown come
 * early, because the tools, the toilet and the pot need people who have changed.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The mop goes to `nv1`, as the broom already keeps `nan1` busy.
 */
export default {
  win: inTurn(
    drag('nv1', 'item_toilet'),
    drag('nan1', 'gown'),
    drag('nv1', 'gown'),
    drag('nv2', 'gown'),
    drag('broom', 'nan1'),
    drag('mop', 'spill'),
    drag('mop', 'nv1'),
    {
      do: 'path',
      on: 'spill',
      through: [
        [-90, 0],
        [90, 0],
        [90, 20],
        [-90, 20],
      ],
      seconds: 1.5,
    },
    tap('item_toilet', { times: 2 }),
    tap('item_12'),
    tap('touch_5'),
    drag('pot', 'month'),
    drag('pot', 'nan1'),
    swipe('month', -90, 0),
    swipe('flags', 0, -90),
    drag('sweets', 'gown'),
    drag('cake', 'gown'),
    tap('touch1'),
    wait(0.5),
  ),
  lose: [inTurn(tap('touch1'))],
} satisfies Solution;
