/** The moves of strips in which some come by themselves: only who is still in the strip is brought. */
import { depends, type Move, wait } from '../level/moves.ts';
import { pullPiece } from './stripSolution.ts';

/** Seconds until those who follow have come. */
const COMING = 2.4;

const bring = (id: string | number): Move =>
  depends((level) => {
    const isHere = level
      .find('move')
      ?.children.some((one) => one.active && one.child('piece')?.children[0]?.key.split(',')[0] === String(id));
    return isHere ? [pullPiece(String(id), 'bg', String(id)), wait(COMING)] : [];
  });

/** Each to their own spot, in this order; those who were driven out of a wrong place are brought once more. */
export const fetchAll = (ids: readonly (string | number)[], rounds = 3): Move[] => {
  const moves = ids.map((id) => bring(id));
  return Array.from({ length: rounds }, () => moves).flat();
};
