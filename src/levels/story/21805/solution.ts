/*
 * Plays the level through as lists of moves: the same three visits each time, then one button, of
 * which the third wins.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const clues = (...names: (Move | string)[]) => [...inTurn(...names), wait(9)];
/**
 * The order is that of the scenes; fish1 belongs to touch_tattoo and to no other clue.
 */
const choose = (i: number) => [
  wait(7),
  ...clues('touch_crossStripe', 'touch_blood', drag('fish1', 'touch_tattoo'), 'touch_mark'),
  ...clues('touch_verticalStripe', 'touch_bracelet', drag('fish2', 'touch_bandage')),
  ...clues('touch_raincoat', 'touch_noMark', 'touch_handcuffs', drag('fish3', 'touch_smallHand')),
  ...inTurn(tap(`touch_button${i}`)),
  wait(2),
];

export default { win: choose(3), lose: [choose(1), choose(2)] } satisfies Solution;
