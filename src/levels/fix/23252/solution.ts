/*
 * Plays the winning order, with two detours: tea before the belt is off, and the speaker on his
 * face, neither of which earns points.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('oil_cap_top_box'),
    drag('water_cup', 'tank'),
    drag('pidai_top_box', 'pidai_floor_top_box'),
    drag('water_cup', 'tank'),
    drag('yifu_top_box', 'yanchong_box'),
    drag('audio', 'man_face_box'),
    drag('audio', 'sky_top_box'),
    swipe('maozi_top_box', -60, 0),
    drag('jiweicao_top_box', 'man_face_box'),
    swipe('body_top_box', 0, -60),
    wait(0.5),
  ),
} satisfies Solution;
