/*
 * Plays the level to a win as one fixed sequence of a swipe, taps and drags.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * Gives an array with one drag for each thing, in the order named, so callers spread it.
 */
const down = (...things: string[]) => things.map((on) => drag(on, 'checkArea'));

export default {
  win: inTurn(
    swipe('chooseRootBox', 0, -50),
    // She hangs higher, and keeps it.
    ...down('leftDumbbellBox', 'appleBox', 'shaddockBox', 'appleBagBox'),
    tap('bagBox1'),
    drag('bottle', 'headBox'),
    ...down('bagBox1', 'bottleBox', 'appleBox'),
    drag('keyBox', 'necklaceBox'),
    ...down('necklaceBox', 'hightShoesBox'),
    ...down('moneyBox', 'keyBox', 'leftDumbbellBox', 'shaddockBox'),
    wait(0.5),
  ),
} satisfies Solution;
