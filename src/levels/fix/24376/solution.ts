/*
 * Plays the level through to its win as one run of drags, taps and swipes, handed to `inTurn` in
 * playing order. `boom` and `balloon` both go to `intersect_box` twice, early and again later, and
 * `book` is tapped twice before the eraser is dragged onto `shubao_open`.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    drag('boom', 'intersect_box'),
    drag('balloon', 'intersect_box'),
    wait(0.6),
    drag('yan', 'intersect_box', { grip: [0, 300] }),
    wait(1),
    tap('book'),
    tap('book'),
    drag('eraser', 'shubao_open'),
    drag('homework', 'intersect_box'),
    drag('ipad', 'intersect_box'),
    tap('wifi_on'),
    drag('mama', 'intersect_box', { grip: [0, 300] }),
    drag('boom', 'intersect_box'),
    swipe('glassDoor', -50, 0),
    drag('jiejie', 'intersect_box', { grip: [0, 170] }),
    drag('scissors', 'newspaper'),
    drag('kapai', 'intersect_box'),
    tap('door_close'),
    drag('gou', 'intersect_box'),
    swipe('yigui', 50, 0),
    drag('yifu', 'intersect_box'),
    drag('balloon', 'intersect_box'),
    wait(0.5),
  ),
} satisfies Solution;
