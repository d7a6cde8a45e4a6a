/*
 * Plays the level to its end. The basketball, vr, wz and screw are each tried before their needs
 * are met, and succeed later, once fixes 7, 6, 5 and 8 are done.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('basketball', 'body_box'),
    wait(1),
    drag('basketball', 'roost'),
    wait(1),
    drag('phone', 'mama_phone'),
    drag('vr', 'face_box'),
    swipe('cupboard', 50, 0),
    drag('yx', 'body_box'),
    drag('vr', 'face_box'),
    swipe('shoe', 0, 50),
    drag('wz', 'face_box'),
    wait(1),
    drag('balloon', 'water_box'),
    drag('balloon_stay', 'body_box'),
    drag('quilt', 'body_box'),
    drag('wz', 'face_box'),
    tap('screw'),
    wait(1),
    drag('besom', 'mama_broom'),
    tap('screw'),
    drag('basketball', 'body_box'),
    wait(0.5),
  ),
} satisfies Solution;
