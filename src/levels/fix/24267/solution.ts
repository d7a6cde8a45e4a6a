import { drag, inTurn, type Solution, swipe } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    ...['p1_cap', 'p1_necklace', 'p1_keys', 'p2_necklace', 'p2_coat', 'p2_hair', 'slik'].map((on) =>
      drag(on, 'basket'),
    ),
    drag('spray', 'spray_box'),
    ...['p3_coat', 'p3_glasses', 'p3_bag', 'p3_key', 'p3_necklace'].map((on) => drag(on, 'basket')),
    swipe('sandbag_box', 0, 50),
    drag('sandbag', 'basket'),
  ),
} satisfies Solution;
