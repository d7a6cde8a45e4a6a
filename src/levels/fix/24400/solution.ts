/*
 * Scripts one winning and one losing run; both must tap startNode before anything else, since the
 * scene opens behind a cover.
 */
import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

/**
 * The losing run makes no move after the start and lets 26 pass.
 */
export default {
  win: [
    tap('startNode'),
    ...inTurn(
      tap('man'),
      drag('food_move', 'man'),
      drag('nv2_tissue', 'nv1_face_box'),
      drag('food_move', 'food_box'),
      tap('phone'),
      drag('food_move', 'food_box'),
      tap('sound_box'),
      tap('bag'),
      drag('bag2', 'nv1_face_box'),
      drag('nv1', 'nv2_box', { grip: [0, 200] }),
      tap('man'),
      wait(0.5),
    ),
  ],
  lose: [[tap('startNode'), wait(26)]],
} satisfies Solution;
