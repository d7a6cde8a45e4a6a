/*
 * Plays the level as a list of moves: the clues in the car and at the window are found visit by
 * visit, then a button is pressed or time runs out.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

const toChoice = [
  ...inTurn(
    seek('touch_lipPrint'),
    seek('touch_hair', [drag('touch_hair', 'touch_lipPrint')]),
    seek('touch_chair'),
    seek('touch_smallPaper'),
  ),
  wait(14),
  ...inTurn(seek('touch_tension'), seek('touch_outSide', [drag('touch_outSide', 'handle')]), seek('touch_lightPhone')),
  wait(10),
  ...inTurn(
    seek('touch_rope'),
    seek('touch_bottle', [drag('touch_bottle', 'flat')]),
    seek('touch_hole', [drag('touch_hole', 'handle')]),
  ),
  wait(9),
  ...inTurn(
    seek('touch_hammer', [drag('touch_hammer', 'handle')]),
    seek('touch_whiteClothes', [drag('touch_whiteClothes', 'leak')]),
    seek('touch_scar'),
  ),
  wait(6),
];
const choose = (i: number) => [...toChoice, ...seekInTurn(`touch_button${i}`), wait(2)];

/**
 * The last losing run presses nothing: it waits ten seconds, one more than the nine after which
 * index.ts goes to collar.
 */
export default { win: choose(2), lose: [choose(1), choose(3), [...toChoice, wait(10)]] } satisfies Solution;
