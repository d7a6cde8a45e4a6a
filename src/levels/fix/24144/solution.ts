import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    swipe('chooseRootBox', 0, -50),
    tap('bagBox1'),
    drag('bottle', 'headBox'),
    ...[
      'bagBox1',
      'appleBagBox',
      'bottleBox',
      'hightShoesBox',
      'skirtBox',
      'shaddockBox',
      'hairScrollBox',
      'appleBox',
      'necklaceBox',
      'moneyBox',
      'keyBox',
      'leftDumbbellBox',
    ].map((on) => drag(on, 'checkArea')),
    wait(0.5),
  ),
} satisfies Solution;
