/*
 * Plays the story through to a win by the choice of the pit, with waits that leave time for
 * whatever is said or moved in between.
 */
import { type Solution, tap, wait } from '../../../common/contract.ts';
import { drag, seek, seekInTurn } from '../../../common/level/moves.ts';

/**
 * `touch_hold1` exists only after the shoe is back on, so it comes last; the long wait covers the
 * talk before the camera.
 */
export default {
  win: [
    ...seekInTurn('touch_face', 'touch_stick', 'touch_smallPaper'),
    wait(0.3),
    tap('touch_bigPaper'),
    wait(2.3),
    seek('bread', [drag('bread', 'touch_knee')]),
    wait(3),
    seek('shoe', [drag('shoe', 'granny')]),
    wait(2),
    ...seekInTurn('touch_hold1'),
    wait(14),
    ...seekInTurn('touch_camera'),
    wait(3),
    ...seekInTurn('touch_hold2'),
    wait(2),
    seek('proof', [drag('proof', 'touch_broken')]),
    wait(2),
    ...seekInTurn('touch_phone', 'touch_redLight'),
    seek('leaf2', [drag('leaf2', 'leaf2', { at: [0, -60] })]),
    wait(9),
    ...seekInTurn('pit'),
    wait(7),
  ],
} satisfies Solution;
