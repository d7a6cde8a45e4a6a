/*
 * Plays the level through as one ordered list of moves, addressed by the node names in scene.ts.
 * Some moves occur twice with others in between, such as the tap on `mic_box`, so position in the
 * list matters. Each swipe has just one offset that is not zero.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('veil', 'wift_veil'),
    drag('honey', 'wife_cloth_box'),
    tap('mic_box'),
    tap('red_let'),
    swipe('husband_body_box', 0, 50),
    drag('redRose_move', 'stone'),
    drag('stone_move', 'stone'),
    drag('veil', 'wift_veil'),
    tap('gma_hand_box'),
    swipe('gma_box', -50, 0),
    drag('shoes', 'husband_bad_shoe'),
    swipe('husband_stockings', 0, 50),
    swipe('husband_body_box', 0, 50),
    drag('redRose_move', 'red_take'),
    tap('wife_smile_box'),
    swipe('wife_cloth_box', -50, 0),
    drag('honey', 'wife_cloth_box'),
    swipe('wife_cloth_box', -50, 0),
    tap('mic_box'),
    tap('green_let'),
    tap('red_let'),
    wait(0.5),
  ),
} satisfies Solution;
