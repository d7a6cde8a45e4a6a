/*
 * Plays the level through: four drags are tried first, then made again in reverse order once the
 * lid, the window, the juice and the coat are dealt with.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('gold_shoes', 'nan_top_box'),
    drag('feiji_top_box', 'nan_top_box'),
    drag('cactus_front', 'luntai_top_box'),
    drag('cloud1', 'cloud2'),
    swipe('che_wei_box', 0, 50),
    tap('window_click'),
    drag('jizhi_box', 'nan_top_box'),
    drag('cloth_box', 'ground'),
    drag('cloud1', 'cloud2'),
    drag('cactus_front', 'luntai_top_box'),
    drag('feiji_top_box', 'nan_top_box'),
    drag('gold_shoes', 'nan_top_box'),
    wait(0.5),
  ),
} satisfies Solution;
