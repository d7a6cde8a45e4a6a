import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => inTurn(...names.map((name) => tap(name)));
const search = (i: number) => [
  ...clues(`bag${i}`),
  wait(0.5),
  drag('securityBar', `coat${i}`),
  wait(0.6),
  ...clues(`hidden${i}`),
  wait(5),
];
const decide = (answer: number) => [...clues(`touch_button${answer}`), wait(9)];

export default {
  win: [
    wait(9),
    ...search(1),
    ...decide(1),
    ...search(2),
    ...decide(2),
    ...search(3),
    ...clues('touch_button1'),
    wait(14),
  ],
  lose: [
    [wait(9), ...search(1), ...decide(2), ...search(2), ...decide(2), ...search(3), ...clues('touch_button2'), wait(7)],
    [wait(9), ...search(1), ...decide(1), ...search(2), ...decide(1), ...search(3), ...clues('touch_button1'), wait(7)],
  ],
} satisfies Solution;
