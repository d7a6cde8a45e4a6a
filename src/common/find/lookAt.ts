/** The lens in solutions: what is tiny is found with it. */
import { drag, type Move, seek, wait } from '../level/moves.ts';
import { LENS } from './lens.ts';

/** Puts the lens down over tiny things, one after the other. */
export const lookAt = (...ids: readonly (number | string)[]): Move[] =>
  ids.flatMap((id) => {
    const place = `${id}_touchShowNode`;
    return [seek(LENS, [seek(place, [drag(LENS, place)])]), wait(0.3)];
  });
