import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  // In any order: he may be asked in before she has dried her face.
  win: [
    tap('startNode'),
    ...inTurn(
      tap('man'),
      tap('phone'),
      drag('nv2_tissue', 'nv1_face_box'),
      tap('sound_box'),
      tap('bag'),
      drag('bag2', 'nv1_face_box'),
      drag('food_move', 'food_box'),
      drag('nv1', 'nv2_box', { grip: [0, 200] }),
      wait(0.5),
    ),
  ],
  lose: [[tap('startNode'), wait(26)]],
} satisfies Solution;
