import { type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => inTurn(...names.map((name) => seek(name)));
const toCall = [wait(4), ...clues('screen'), wait(3), ...clues('touch_1', 'touch_2', 'touch_3', 'touch_4'), wait(7)];
const toBath = [
  ...toCall,
  ...clues('wait'),
  wait(11),
  ...clues('touch_1', 'touch_2', 'touch_4', 'touch_5'),
  seek('img_shirt', [swipe('img_shirt', -80, 0)]),
  wait(0.4),
  ...clues('touch_3'),
  wait(7),
  ...clues('touch_door'),
  wait(6),
];

export default {
  win: [...toBath, ...clues('handle'), wait(4)],
  lose: [
    [...toCall, ...clues('call'), wait(2)],
    [...toBath, ...clues('lift'), wait(2)],
    [...toBath, ...clues('leave'), wait(2)],
  ],
} satisfies Solution;
