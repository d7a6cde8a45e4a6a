import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('groom', 'cubicle'),
    drag('bride', 'cubicle'),
    drag('maid', 'cubicle'),
    drag('broom', 'groom'),
    drag('mop', 'bride'),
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
    tap('toilet', { times: 2 }),
    tap('camera'),
    tap('delete'),
    swipe('month', -90, 0),
    swipe('flags', 0, -90),
    drag('sweets', 'bin'),
    drag('cake', 'dummy'),
    tap('touch1'),
    wait(0.5),
  ),
  lose: [inTurn(tap('touch1'))],
} satisfies Solution;
