/*
 * Lists the moves that win the level and four short runs that lose it. Some drags come twice in
 * the winning run, before and after another step, as lamp1 to hook1 does around the wrench on the
 * vent, so the order counts.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn, pull } from '../../../common/level/moves.ts';

/**
 * Tools are pulled with scrollView as the third argument; things on the stage use plain drag.
 */
const use = (tool: string, onto: string) => pull(tool, onto, 'scrollView');

/**
 * The first two losing runs need twelve seconds to pass after their single move.
 */
export default {
  win: [
    ...inTurn(
      use('plank', 'hole'),
      tap('tapOff'),
      use('match', 'oven'),
      drag('petals', 'tub'),
      use('bucket', 'tub'),
      drag('rose', 'ledge'),
      drag('lamp1', 'hook1'),
      use('wrench', 'vent'),
      drag('lamp1', 'hook1'),
      drag('lamp2', 'hook2'),
      drag('petals', 'tub'),
      drag('rose', 'ledge'),
      drag('key', 'chest'),
      use('soap', 'chest'),
      drag('key', 'chest'),
      drag('towel', 'guest'),
      drag('coffee', 'guest'),
      use('fan', 'sip'),
      drag('cooled', 'guest'),
    ),
    wait(0.5),
  ],
  lose: [
    [...inTurn(use('match', 'oven')), wait(12)],
    [...inTurn(tap('tapOff')), wait(12)],
    inTurn(use('bucket', 'guest')),
    inTurn(use('match', 'guest')),
  ],
} satisfies Solution;
