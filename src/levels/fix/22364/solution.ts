/*
 * Plays the level to its win and tries some wrong moves on the way.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The first tap on the lamp comes before fix 3 and only makes the child count; the first swipe at
 * the singer brings an encore, as the music still plays. Fix 2 is left out because it replaces 1.
 */
export default {
  win: inTurn(
    tap('lamp'),
    drag('movebbt', 'child'),
    tap('lamp'),
    swipe('singerBox', 0, -60),
    tap('yxBox'),
    swipe('singerBox', 0, -60),
    swipe('moneyBox', 0, 60),
    drag('money', 'manBox'),
    drag('money', 'clothBox'),
    drag('whiteCloth', 'manBox'),
    swipe('manHandBox', 60, 0),
    swipe('rose', 60, 0),
    tap('meimeiBox'),
    drag('water', 'faceBox'),
    swipe('liliHairBox', 0, -60),
    drag('hairTie', 'liliHairBox'),
    drag('hairTie', 'liliClothBox'),
    swipe('liliStockingsBox', 0, 60),
    wait(0.5),
  ),
} satisfies Solution;
