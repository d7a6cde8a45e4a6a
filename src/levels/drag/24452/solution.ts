/*
 * Plays the level through in an order the rules accept, after two drops that come too early or
 * miss.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/**
 * `m_1` is tried before `m_3` is gone, so it has to be dragged again. `gui` needs `m_4` sold
 * first; it then frees `m_2` and brings out `m_8`.
 */
export default {
  win: [
    wait(6),
    drag('m_1', 'pre'),
    wait(1),
    ...[3, 1, 4].flatMap((id) => [drag(`m_${id}`, 'pre'), wait(1)]),
    tap('gui'),
    wait(0.8),
    ...[2, 5, 6, 7].flatMap((id) => [drag(`m_${id}`, 'pre'), wait(1)]),
    drag('m_8', 'pre'),
    wait(1),
    tap('btn'),
    wait(0.6),
    drag('token2', 'area_11'),
    wait(0.5),
    ...spend(9, 10, 11, 12, 13, 14, 15, 16, 17, 18),
  ],
} satisfies Solution;
