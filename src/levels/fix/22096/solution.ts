import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('rag', 'head'),
    drag('pliers', 'head'),
    drag('lighter', 'sprinkler'),
    drag('shovel', 'head'),
    tap('low'),
    drag('dryer', 'head'),
    drag('broom', 'boyfriend'),
    drag('lighter', 'sprinkler'),
    drag('role', 'shaker'),
    tap('high'),
    drag('clothes', 'body'),
    drag('role', 'shaker'),
    drag('scissors', 'body'),
    tap('fridge'),
    drag('food', 'body'),
    wait(0.5),
  ),
  lose: [inTurn(drag('lighter', 'body'))],
} satisfies Solution;
