/*
 * Plays a win in the order of ASKS, and a loss that outwaits the 150 of AllTime.
 */
import { drag, type Move, type Solution, wait } from '../../../common/contract.ts';

const bring = (...ids: number[]): Move[] => ids.flatMap((id) => [drag(`bg/${id}`, 'lan_box'), wait(1.2)]);

export default {
  win: [wait(1), ...bring(10, 11, 12, 13, 14, 15, 16, 17, 18, 19), wait(2), drag('bun', 'glass')],
  lose: [[wait(1), ...bring(20), wait(155)]],
} satisfies Solution;
