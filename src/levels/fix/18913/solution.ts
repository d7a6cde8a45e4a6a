import { drag, inTurn, type Solution, twist, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('broom', 'snow'),
    drag('carpet', 'whole'),
    drag('blanket', 'whole'),
    drag('torch', 'sticks'),
    drag('bucket', 'pot'),
    drag('meat', 'pot'),
    drag('pot', 'sticks'),
    drag('hot', 'whole'),
    twist('clock', 130),
    wait(0.5),
  ),
  lose: [inTurn(drag('spider', 'whole'), drag('spider', 'pot'))],
} satisfies Solution;
