/*
 * Plays the level by script: one winning run and three losing ones, built on two shared openings.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const clues = (...names: string[]) => names.flatMap((name) => [tap(name), wait(3)]);
const untilTools = [wait(1.2), ...clues('sixth', 'touch_1_2', 'touch_1_4', 'touch_1_3', 'touch_1_1'), wait(3)];

/**
 * Continues untilTools. The pocket is swiped before touch_3_2 is tapped, because that clue starts
 * inactive.
 */
const untilChoice = [
  ...untilTools,
  drag('lift1', 'bucket'),
  wait(7),
  ...clues('bandaged', 'touch_3_3', 'touch_3_4'),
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
