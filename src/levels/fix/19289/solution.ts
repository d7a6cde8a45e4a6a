import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('plank', 'door'),
    drag('match', 'oven'),
    tap('tap'),
    drag('bucket', 'tub'),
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
  lose: [
    [...inTurn(drag('match', 'oven')), wait(12)],
    [...inTurn(tap('tap'), drag('bucket', 'tub')), wait(12)],
  ],
} satisfies Solution;
