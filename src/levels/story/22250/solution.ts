import { drag, type Solution, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const search = (i: number) => [
  ...inTurn(`bag${i}`),
  wait(0.5),
  drag('securityBar', `coat${i}`),
  wait(0.6),
  ...inTurn(`hidden${i}`),
  wait(5),
];
const decide = (answer: number) => [...inTurn(`touch_button${answer}`), wait(9)];

export default {
  win: [
    wait(9),
    ...search(1),
    ...decide(1),
    ...search(2),
    ...decide(2),
    ...search(3),
    ...inTurn('touch_button1'),
    wait(14),
  ],
  lose: [
    [
      wait(9),
      ...search(1),
      ...decide(2),
      ...search(2),
      ...decide(2),
      ...search(3),
      ...inTurn('touch_button2'),
      wait(7),
    ],
    [
      wait(9),
      ...search(1),
      ...decide(1),
      ...search(2),
      ...decide(1),
      ...search(3),
      ...inTurn('touch_button1'),
      wait(7),
    ],
  ],
} satisfies Solution;
