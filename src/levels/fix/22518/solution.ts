/*
 * Plays the level through to its win as one fixed sequence. The cap, belt, r_cloth and glass are
 * each dragged twice, with another target the second time, so their moves can't be merged or
 * freely reordered.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('cap', 'maskFace'),
    tap('l_hand_box'),
    {
      do: 'path',
      on: 'maskFace',
      through: [
        [-50, 30],
        [44, 26],
        [44, -14],
        [-50, -14],
      ],
      seconds: 1,
    },
    tap('spout'),
    drag('belt', 'leaks'),
    drag('r_cloth', 'm_cloth_box'),
    swipe('m_hair', 0, 50),
    drag('cap', 'm_pot'),
    swipe('m_foot_box', 0, -50),
    drag('belt', 'm_cloth_box'),
    swipe('r_cap1', 50, 0),
    drag('r_cloth', 'l_body_box'),
    tap('r_hand1'),
    drag('glass', 'r_cap1'),
    drag('glass', 'r_foot1'),
    tap('l_trousers_box'),
    wait(0.5),
  ),
} satisfies Solution;
