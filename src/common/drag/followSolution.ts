/** The moves of a strip in which some come by themselves: only who is still in the strip is fetched. */

import { depends, type Move, wait } from '../level/moves.ts';
import { pullPiece } from './stripSolution.ts';

/** Seconds until those who follow have come. */
const COMING = 2.4;

const isWaiting =
  (id: string | number): Parameters<typeof depends>[0] =>
  (level) => {
    const isHere = level
      .find('move')
      ?.children.some((one) => one.active && one.child('piece')?.children[0]?.key.split(',')[0] === String(id));
    return isHere ? [pullPiece(String(id), 'bg'), wait(COMING)] : [];
  };

/** In this order, and once more those who were driven out of a wrong place. */
export const fetchAll = (ids: readonly (string | number)[], rounds = 3): Move[] =>
  Array.from({ length: rounds }, () => ids.map((id) => depends(isWaiting(id)))).flat();
