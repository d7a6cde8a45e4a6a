/*
 * Scripts one winning run and two losing ones as timed drags.
 */
import { drag, type Move, type Solution, wait } from '../../../common/contract.ts';

/**
 * A pause follows each drag: bring(10, 11) gives drag, wait 1.2, drag, wait 1.2.
 */
const bring = (...ids: number[]): Move[] => ids.flatMap((id) => [drag(`bg/${id}`, 'lan_box'), wait(1.2)]);

export default {
  // What was misheard comes back.
  win: [wait(1), ...bring(10, 11, 12, 15), wait(4), ...bring(13, 14, 15, 16, 17)],
  lose: [
    [wait(1), ...bring(...[18, 19, 20, 21, 22, 23, 24, 25].flatMap((id) => [id, id, id]))],
    [wait(1), ...bring(10, 26, 27, 24, 12, 13, 14, 15, 16, 17)],
  ],
} satisfies Solution;
