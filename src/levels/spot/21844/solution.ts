/*
 * Plays the level from start to win, each cover before what it hides.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * A flat list, ready to spread; the pause lets one find finish before the next begins.
 */
const find = (...names: string[]) => names.flatMap((name) => [seek(name), wait(1.3)]);
/**
 * The longer wait is for the hammer's work, since `bares` is inactive until the cover is gone.
 */
const strike = (at: string, bares: string) => [drag('hammer', at), wait(2.5), ...find(bares)];

/**
 * `doorLock` is sought twice in a row, and the bathtub behind it last.
 */
export default {
  win: [
    tap('phone'),
    wait(0.3),
    ...find('phone_coke_btn1', 'phone_coke_btn2', 'phone_coke_btn3'),
    tap('phone_big'),
    wait(0.3),
    drag('knife', 'watermelon'),
    wait(2.5),
    ...find('watermelonCoke'),
    drag('hammer', 'log2'),
    wait(1.5),
    ...strike('hammerPos_wall', '可乐墙'),
    ...strike('hammerPos_floor', 'floorCokeBtn'),
    ...strike('hammerPos_tree', 'treeKL'),
    seek('shirt', [swipe('shirt', 0, 50)]),
    wait(0.3),
    ...find('muscle'),
    seek('ceilingLight', [swipe('ceilingLight', 0, -50)]),
    wait(0.3),
    ...find('ceilingLight_coke'),
    seek('mattess', [drag('mattess', 'mattess', { grip: [60, 0], at: [-110, 0], seconds: 0.4 })]),
    wait(0.3),
    ...find('bedCoke', 'doorLock', 'doorLock', 'bathtub'),
  ],
} satisfies Solution;
