import { type Solution, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => inTurn(...names.map((name) => seek(name)));
const toCall = [wait(4), ...clues('phone'), wait(2), ...clues('touch_1', 'touch_2', 'touch_3', 'touch_4'), wait(6)];
const toDoors = [...toCall, ...clues('wait'), wait(7)];
const toBed = [
  ...toDoors,
  ...clues('touch_2'),
  wait(3),
  ...clues('touch_1', 'touch_2', 'touch_3', 'touch_4', 'touch_5'),
  wait(16),
];

export default {
  win: [...toBed, ...clues('touch_1'), wait(4)],
  lose: [
    [...toCall, ...clues('call'), wait(2)],
    [...toDoors, ...clues('touch_1'), wait(2)],
    [...toBed, ...clues('lift'), wait(2)],
    [...toBed, ...clues('leave'), wait(2)],
  ],
} satisfies Solution;
