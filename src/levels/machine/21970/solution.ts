/*
 * Plays the level by asking the running level for its next move, tapping the nail and then the
 * hole. Twelve rounds come first, then `untilOver` repeats the same round.
 */
import { depends, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { ScrewBoardLevel } from '../../../common/machine/physics/ScrewBoardLevel.ts';

/** A nail that holds something goes where it holds nothing. */
const moves = [
  depends((level) => {
    const { phase, nextMove } = level.components[0] as ScrewBoardLevel;
    const [nail, hole] = nextMove ?? [];
    const spot = (node: { x: number; y: number }) => tap('touchLayer', { at: [node.x, node.y] });
    // While the phase is closed or no move is known, the round is only its 1.2 second wait.
    return phase.isOpen && nail && hole ? [spot(nail), wait(0.2), spot(hole)] : [];
  }),
  wait(1.2),
];

export default { win: [...Array.from({ length: 12 }, () => moves).flat(), untilOver(moves, 60)] } satisfies Solution;
