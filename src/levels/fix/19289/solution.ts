import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('plank', 'door'),
    drag('match', 'oven'),
    tap('tap'),
    drag('match', 'oven'),
    drag('bucket', 'tub'),
    drag('lamp', 'hook'),
    drag('petals', 'tub'),
    drag('rose', 'ledge'),
    drag('key', 'chest'),
    drag('towel', 'guest'),
    drag('coffee', 'guest'),
    swipe('vent', 90, 0),
    wait(0.5),
  ),
} satisfies Solution;
