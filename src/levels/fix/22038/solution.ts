/*
 * Moves for a win and for a loss, with some drops that the rules turn down.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The first drop on gamebox comes while the score is below 90, and cd9 finds the toilet full, so
 * both discs stay in hand for later. Losing takes waiting past the 120 seconds of the clock.
 */
export default {
  win: inTurn(
    drag('cd1', 'gamebox'),
    drag('cd1', 'watermelon'),
    drag('knife', 'watermelon'),
    drag('cd1', 'watermelon2'),
    drag('moveWatermelon', 'watermelon2'),
    swipe('pendant', 0, -80),
    drag('cd2', 'pendant2'),
    swipe('bed', 0, 80),
    drag('cd3', 'bed2'),
    swipe('manBox', 0, 80),
    drag('cd4', 'manBox'),
    tap('phone', { times: 2 }),
    drag('cd5', 'phone2'),
    swipe('wall', -80, 0),
    drag('cd6', 'wall2'),
    drag('knife', 'ground'),
    drag('cd7', 'ground2'),
    drag('cd10', 'toilet'),
    drag('cd9', 'toilet'),
    drag('cd8', 'tree'),
    drag('cd9', 'gamebox'),
    wait(0.5),
  ),
  lose: [[wait(124)]],
} satisfies Solution;
