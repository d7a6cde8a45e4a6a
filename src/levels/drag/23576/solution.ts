/*
 * Exports the winning moves, taken from level.asks so that they follow its order.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';
import level from './index.ts';

/**
 * The slices rely on 16 being sixth and 15 last, since each needs its tap beforehand.
 */
export default {
  win: [
    drag('token12', 'area_16'),
    wait(0.5),
    ...spend(...level.asks.slice(0, 5)),
    wait(1),
    tap('scarecrow'),
    wait(1),
    ...spend(...level.asks.slice(5, -1)),
    wait(1),
    drag('token1', 'area_15'),
    tap('simmers'),
    wait(1),
    ...spend(15),
  ],
} satisfies Solution;
