/*
 * Plays the level as lists of moves: one winning run and three losing ones.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const visit = (i: number, answer: number, rest = 2) => [
  ...inTurn(
    i < 3 ? tap(`touch_${i}_1`) : drag('touch_3_1', 'print3'),
    drag(`touch_${i}_2`, 'lump'),
    tap(`touch_${i}_3`),
  ),
  wait(4),
  ...inTurn(tap(`touch_button${answer}`)),
  wait(rest),
];

/**
 * Refusing twice and then giving wins; each losing run goes wrong one visit later than the one
 * before.
 */
export default {
  win: [...visit(1, 2), ...visit(2, 2), ...visit(3, 1, 1)],
  lose: [visit(1, 1), [...visit(1, 2), ...visit(2, 1)], [...visit(1, 2), ...visit(2, 2), ...visit(3, 2)]],
} satisfies Solution;
