/*
 * Plays the level through: lay twelve pieces, wait, turn the view until the rock shows, then drag
 * it to the largest hollow.
 */
import { depends, drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { layPieces } from '../../../common/drag/pileSolution.ts';

/** The rock has to be in sight. */
const look = depends((level) => {
  const x = level.find('rock')?.toWorld().x ?? 0;
  // At x = -300 this taps `west` and waits 0.5; within 160 of the middle it only waits 0.1, so
  // spare looks do no harm.
  return Math.abs(x) > 160 ? [tap(x < 0 ? 'west' : 'east'), wait(0.5)] : [wait(0.1)];
});

export default { win: [...layPieces(12), wait(3), look, look, look, drag('rock', 'largest')] } satisfies Solution;
