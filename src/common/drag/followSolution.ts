/** The moves of strips and ranks in which some come by themselves: only who is still in the strip is brought. */
import { depends, type Move, wait } from '../level/moves.ts';
import { pullPiece } from './stripSolution.ts';

type Id = string | number;

/** Seconds until those who follow have come. */
const COMING = 2.4;

const bring = (id: Id, spots = 'bg', spot: Id = id): Move =>
  depends((level) => {
    const isHere = level
      .find('move')
      ?.children.some((one) => one.active && one.child('piece')?.children[0]?.key.split(',')[0] === String(id));
    return isHere ? [pullPiece(String(id), spots, String(spot)), wait(COMING)] : [];
  });

/** Those who were driven out of a wrong place are brought once more. */
const again = (moves: readonly Move[], rounds: number): Move[] => Array.from({ length: rounds }, () => moves).flat();

/** Each to their own spot, in this order. */
export const fetchAll = (ids: readonly Id[], rounds = 3): Move[] =>
  again(
    ids.map((id) => bring(id)),
    rounds,
  );

/** Each to the place of their rank. */
export const leadAll = (places: Readonly<Record<string, readonly number[]>>, rounds = 3): Move[] =>
  again(
    Object.entries(places).flatMap(([place, pieces]) => pieces.map((id) => bring(id, 'areaLayer', place))),
    rounds,
  );
