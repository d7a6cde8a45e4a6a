import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    tap('book'),
    tap('book'),
    drag('eraser', 'shubao_open'),
    drag('homework', 'intersect_box'),
    drag('ipad', 'intersect_box'),
    tap('wifi_on'),
    drag('boom', 'intersect_box'),
    swipe('glassDoor', -50, 0),
    drag('jiejie', 'intersect_box', { grip: [0, 170] }),
    swipe('yigui', 50, 0),
    drag('yifu', 'intersect_box'),
    drag('scissors', 'newspaper'),
    drag('kapai', 'intersect_box'),
    drag('mama', 'intersect_box', { grip: [0, 300] }),
    tap('door_close'),
    drag('gou', 'intersect_box'),
    drag('balloon', 'intersect_box'),
    wait(0.5),
  ),
} satisfies Solution;
