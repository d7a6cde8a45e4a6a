/*
 * Lists the moves that win the level, run one after another by `inTurn`, with half a second's wait
 * at the end. Names are the right-hand sides from the scene: `lo` is p1's `tassel=lo`, and `acne`
 * is p2's `sticky=acne`.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('p2_cover_hand'),
    tap('loveHand'),
    tap('p2_face_box', { at: [0, -40] }),
    tap('p2_cover_hand'),
    swipe('lo', 0, -50),
    swipe('p1_glasses_box', 0, 50),
    drag('money', 'p1_all'),
    swipe('p1_glasses_box', 0, 50),
    swipe('p2_hair', 0, -50),
    swipe('p3_hair', 0, -50),
    swipe('p3_red_face', 50, 0),
    drag('scarf', 'p2_cover_hand'),
    drag('scarf', 'p1_leg'),
    swipe('skin', 0, 50),
    drag('handbag', 'p3_right_hand_box'),
    drag('aubergine', 'balloon'),
    drag('aubergine', 'grocer'),
    drag('handbag', 'p3_right_hand_box'),
    swipe('cosmetics_box', 0, 50),
    drag('cosmetics', 'acne'),
    wait(0.5),
  ),
} satisfies Solution;
