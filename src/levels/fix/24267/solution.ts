/*
 * Plays the level to its end, with some moves tried too early: slik, p2_coat, p3_glasses and the
 * first swipe at sandbag_box come before their needs are met and are repeated later.
 */
import { drag, inTurn, type Solution, swipe, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('slik', 'basket'),
    wait(1),
    drag('p2_coat', 'basket'),
    wait(1),
    swipe('sandbag_box', 0, 50),
    ...['p1_cap', 'p1_necklace', 'p2_necklace', 'p2_hair'].map((on) => drag(on, 'basket')),
    drag('spray', 'spray_box'),
    ...['slik', 'p3_coat', 'p3_glasses', 'p3_bag', 'p2_coat', 'p3_glasses', 'p3_key', 'p1_keys', 'p3_necklace'].map(
      (on) => drag(on, 'basket'),
    ),
    swipe('sandbag_box', 0, 50),
    drag('sandbag', 'basket'),
  ),
} satisfies Solution;
