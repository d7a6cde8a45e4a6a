/*
 * Plays the level through to a win by digging, tapping and waiting. Later digs ask the running
 * level for its current way instead of repeating fixed points.
 */
import { depends, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { Main_poly_piecewise } from '../../../common/machine/physics/Main_poly_piecewise.ts';

/**
 * Yields no move while there is no current round or the phase is closed.
 */
const dig = depends((level) => {
  const { now, phase } = level.components[0] as Main_poly_piecewise;
  return now && phase.isOpen ? [{ do: 'path', on: 'game', through: now.way, seconds: 1.2 }] : [];
});

/** What has been dug to pieces is filled up again. */
const refill = depends((level) => ((level.components[0] as Main_poly_piecewise).phase.isOpen ? [tap('spoon')] : []));

/**
 * Taps count from node_dirty's centre [0, 80]: [0, -228] lands on [0, -148], the plug, and [-70,
 * -120] on [-70, -40], the egg.
 */
export default {
  win: [
    // Round the date, and past the bowl.
    {
      do: 'path',
      on: 'game',
      through: [
        [0, 300],
        [0, 0],
        [76, -70],
        [76, -210],
      ],
      seconds: 1.2,
    },
    wait(3),
    tap('node_dirty', { at: [0, -228] }),
    wait(1),
    refill,
    dig,
    wait(4),
    tap('node_dirty', { at: [-70, -120] }),
    wait(1),
    dig,
    wait(5),
    dig,
    wait(3),
    tap('node_dirty', { at: [-306, -170] }),
    wait(1.4),
    refill,
    dig,
    untilOver([wait(6), refill, dig], 20),
  ],
} satisfies Solution;
