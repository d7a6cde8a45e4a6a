/** The moves that find things, by their ids. */
import { drag, type Move, wait } from '../contract.ts';
import { seek } from '../hands/seek.ts';
import { LENS } from './lens.ts';

/** Finds these things, one after the other. */
export const seekAll = (...ids: readonly (number | string)[]): Move[] => ids.map((id) => seek(`${id}_touchShowNode`));

/** Puts the lens down over tiny things, one after the other. */
export const lookAt = (...ids: readonly (number | string)[]): Move[] =>
  ids.flatMap((id) => {
    const place = `${id}_touchShowNode`;
    return [seek(LENS, [seek(place, [drag(LENS, place)])]), wait(0.3)];
  });
