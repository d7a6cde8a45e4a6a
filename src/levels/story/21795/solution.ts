import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const clues = (...names: string[]) => names.flatMap((name) => [tap(name), wait(3)]);
const untilTools = [
  wait(1.2),
  drag('touch_1_1', 'touch_1_2'),
  wait(3),
  ...clues('touch_1_2', 'touch_1_3'),
  drag('touch_1_4', 'touch_1_2'),
  wait(6),
];

const untilChoice = [
  ...untilTools,
  tap('touch_2_1'),
  wait(7),
  tap('touch_3_1'),
  wait(2),
  drag('rex', 'touch_3_1'),
  wait(4),
  ...clues('touch_3_3'),
  drag('touch_3_4', 'gap'),
  wait(3),
  tap('touch_3_5'),
  wait(0.3),
  ...clues('touch_3_5_big'),
  swipe('move_3_2', 0, 40),
  wait(0.3),
  ...clues('touch_3_2'),
  wait(1),
];

export default {
  win: [...untilChoice, tap('touch3')],
  lose: [
    [...untilTools, tap('touch_2_3')],
    [...untilChoice, tap('touch1')],
    [...untilChoice, tap('touch2')],
  ],
} satisfies Solution;
