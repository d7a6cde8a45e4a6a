import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('phone'),
    tap('delete'),
    tap('case'),
    drag('ice', 'bed'),
    drag('paper', 'window'),
    drag('melon', 'rack'),
    drag('kebab', 'rack'),
    drag('shirt', 'hooks'),
    drag('salad', 'boy'),
    drag('bowl', 'brother'),
    drag('jug', 'crock'),
    tap('sister', { hold: 0.8 }),
    drag('eagle', 'perch'),
    drag('brother', 'bed'),
    drag('brush', 'list'),
    tap('touch1'),
    wait(0.5),
  ),
  lose: [inTurn(tap('touch1'))],
} satisfies Solution;
