/** The moves of ranks in which some come by themselves: only who is still in the strip is led to a place. */
import { pullPiece } from '../../../common/drag/stripSolution.ts';
import { depends, type Move, wait } from '../../../common/level/moves.ts';

/** Seconds until those who follow have come. */
const COMING = 1.6;

/** In this order, and once more those who were driven out of a wrong place. */
export const leadAll = (places: Readonly<Record<string, readonly number[]>>, rounds = 3): Move[] =>
  Array.from({ length: rounds }, () =>
    Object.entries(places).flatMap(([place, pieces]) =>
      pieces.map((id) =>
        depends((level) => {
          const isHere = level
            .find('move')
            ?.children.some((one) => one.active && one.child('piece')?.children[0]?.key === String(id));
          return isHere ? [pullPiece(String(id), 'areaLayer', place), wait(COMING)] : [];
        }),
      ),
    ),
  ).flat();
