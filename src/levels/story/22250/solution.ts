/*
 * Plays the checkpoint for one winning and two losing runs. For each visitor, search works through
 * bag, scanner and hidden thing, then decide presses a button; all strings these together, taking
 * one answer per visitor in order.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';
import { VISITORS } from './visitors.ts';

/** Bag, scanner, and what comes out; the last thing that is found decides. */
const search = (i: number) => {
  const { hidden } = VISITORS[i - 1] ?? { hidden: [] };
  // For the third visitor this is touch_ribbon under beltNode, so the bullet is passed over. With
  // nothing hidden the search is empty, though all still adds the decision.
  const [last] = hidden.slice(-1);
  if (!last) return [];
  const { cover, item, opens } = last;
  return [
    ...inTurn(`touch_smallPack${i}`, `touch_close_bigPack${i}`, drag('securityBar', `near_${item}`)),
    wait(0.4),
    ...inTurn(swipe(cover, 0, i === 2 ? -70 : 70), item, ...(opens ? [`touch_close_${opens}`] : [])),
  ];
};
const decide = (answer: number) => [wait(0.6), ...inTurn(`touch_button${answer}`), wait(9)];
const all = (...answers: readonly number[]) => answers.flatMap((answer, i) => [...search(i + 1), ...decide(answer)]);

const reads = [
  ...inTurn('touch_smallPack1', 'touch_close_bigPack1', drag('securityBar', 'crust')),
  wait(2),
  drag('securityBar', 'umbrellas'),
  wait(2),
  drag('lantern', 'crust'),
  wait(2),
];

export default {
  // The scanner hears what nobody sees.
  win: [...reads, ...all(1, 2, 1), wait(9)],
  lose: [all(2, 2, 2), [...reads, ...all(1, 1, 1)]],
} satisfies Solution;
