import { type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => [...inTurn(...names.map((name) => tap(name))), wait(9)];
const choose = (i: number) => [
  wait(7),
  ...clues('touch_crossStripe', 'touch_blood', 'touch_tattoo', 'touch_mark'),
  ...clues('touch_verticalStripe', 'touch_bracelet', 'touch_bandage'),
  ...clues('touch_raincoat', 'touch_noMark', 'touch_handcuffs', 'touch_smallHand'),
  ...inTurn(tap(`touch_button${i}`)),
  wait(2),
];

export default { win: choose(3), lose: [choose(1), choose(2)] } satisfies Solution;
