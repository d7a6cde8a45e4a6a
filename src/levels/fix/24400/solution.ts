import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('nv2_tissue', 'nv1_face_box'),
    tap('phone'),
    tap('sound_box'),
    drag('food_move', 'food_box'),
    tap('bag'),
    drag('bag2', 'nv1_face_box'),
    drag('nv1', 'nv2_box', { grip: [0, 200] }),
    tap('man'),
    wait(0.5),
  ),
  lose: [inTurn(drag('nv2_tissue', 'nv1_face_box'), wait(26))],
} satisfies Solution;
