import { type Solution, tap, wait } from '../../../common/contract.ts';
import { seekInTurn } from '../../../common/level/moves.ts';

const toChoice = [
  ...seekInTurn('touch_lipPrint', 'touch_hair', 'touch_chair', 'touch_smallPaper'),
  wait(0.3),
  tap('touch_bigPaper'),
  wait(14),
  ...seekInTurn('touch_tension', 'touch_outSide', 'touch_lightPhone'),
  wait(0.3),
  tap('touch_messagePhone'),
  wait(10),
  ...seekInTurn('touch_rope', 'touch_bottle', 'touch_hole'),
  wait(9),
  ...seekInTurn('touch_whiteClothes', 'touch_hammer', 'touch_scar'),
  wait(6),
];
const choose = (i: number) => [...toChoice, ...seekInTurn(`touch_button${i}`), wait(2)];

export default { win: choose(2), lose: [choose(1), choose(3), [...toChoice, wait(10)]] } satisfies Solution;
