/*
 * Plays the level to its end and also tries three moves too early, which earn nothing until their
 * conditions are met.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * Too early are the first curtain tap, before 'warm', the first drag of ladybro, before '6', and
 * the swipe on bf_hand_box, before '2'; that one is repeated on the seated figure.
 */
export default {
  win: inTurn(
    tap('strangerMan_box', { at: [0, 130] }),
    swipe('lb_cloth_box', 0, -50),
    drag('coat', 'strangerMan_box'),
    tap('strangerMan_box', { at: [0, 130] }),
    drag('ladybro', 'pos', { grip: [0, 50] }),
    tap('lb_hand_box'),
    drag('ladybro', 'pos', { grip: [0, 50] }),
    swipe('bf_hand_box', 0, 50),
    swipe('bf_face_box', 50, 0),
    drag('besom', 'dirty'),
    drag('boyFri', 'boyFri_pos', { grip: [0, 60] }),
    swipe('bf_hand_box2', 0, 50),
    tap('bf_white_box2'),
    tap('bag1'),
    drag('makeup', 'gf_white'),
    tap('gf_face_box'),
    swipe('gf_cloth_out', 0, 50),
    swipe('bf_pants_box', 0, -50),
    wait(0.5),
  ),
} satisfies Solution;
