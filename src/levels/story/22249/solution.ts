/*
 * Plays the level as a list of moves, one run that wins and one that loses. The names are those of
 * the things in scene.ts, and the order follows its scenes.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

/**
 * Waits before the book is looked for and again after it is handed over, so the next customer's
 * moves don't start too early.
 */
const give = (book: number) => [wait(3), seek(`raw_${book}`, [drag(`raw_${book}`, 'collider')]), wait(6)];
/**
 * Both runs begin with these three clues.
 */
const first = [...seekInTurn('touch_glass', 'touch_briedcase', 'touch_businessSuit')];

/**
 * The second customer's bag is swiped before the nappies are sought. The last book is written out
 * because nothing follows it. The losing run hands the first customer 21, where scene.ts has 20 as
 * right.
 */
export default {
  win: [
    ...first,
    ...give(20),
    ...seekInTurn('touch_muscle', 'touch_bag'),
    ...seekInTurn('touch_can'),
    wait(1),
    swipe('bagNode', 0, -60),
    wait(0.3),
    ...seekInTurn('touch_diaper'),
    ...give(22),
    ...seekInTurn('touch_bar'),
    ...inTurn(seek('touch_icon', [drag('touch_bar', 'touch_icon')])),
    ...seekInTurn('touch_smallPhone'),
    wait(0.3),
    tap('touch_bigPhone'),
    ...give(24),
    ...seekInTurn('touch_hairpin', 'touch_ancientCostume', 'touch_swood'),
    swipe('moonBoxNode', 0, -60),
    wait(0.3),
    ...seekInTurn('touch_moonBox'),
    ...give(26),
    ...seekInTurn('touch_hair', 'touch_belly'),
    seek('touch_clothes', [drag('touch_clothes', 'touch_hair')]),
    wait(3),
    seek('raw_29', [drag('raw_29', 'collider')]),
  ],
  lose: [[...first, wait(3), drag('raw_21', 'collider'), wait(2)]],
} satisfies Solution;
