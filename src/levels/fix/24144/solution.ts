import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

const down = (...things: string[]) => things.map((on) => drag(on, 'checkArea'));

export default {
  win: inTurn(
    swipe('chooseRootBox', 0, -50),
    // She hangs higher, and keeps it.
    ...down('appleBox', 'appleBagBox'),
    tap('bagBox1'),
    drag('bottle', 'headBox'),
    ...down('bagBox1', 'shaddockBox', 'appleBox'),
    drag('keyBox', 'necklaceBox'),
    ...down('necklaceBox', 'bottleBox', 'hightShoesBox'),
    ...down('moneyBox', 'keyBox', 'leftDumbbellBox'),
    wait(0.5),
  ),
} satisfies Solution;
