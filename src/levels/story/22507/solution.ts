/*
 * Lists the moves of the win run for this level in order, with waits between steps so that one can
 * settle before the next begins.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

/**
 * Returns an array, so callers spread it: bare(34, 0, 60) gives a seek of move_1_34 with a swipe
 * of 60 along y, a 0.4 wait and a seek of touch_1_34.
 */
const bare = (id: number, x: number, y: number) => [
  seek(`move_1_${id}`, [swipe(`move_1_${id}`, x, y)]),
  wait(0.4),
  seek(`touch_1_${id}`),
];

/**
 * 36, 40 and 41 are swiped twice, once ahead of a drag and again within bare.
 */
export default {
  win: [
    seek('touch_1_133'),
    wait(0.3),
    seek('touch_1_33'),
    wait(0.3),
    tap('touch_1_33_big'),
    wait(2.2),
    ...bare(34, 0, 60),
    ...bare(35, 0, 60),
    swipe('move_1_36', 0, -60),
    wait(2),
    drag('mask', 'first'),
    wait(1.5),
    ...bare(36, 0, -60),
    ...bare(37, -60, 0),
    seek('touch_1_38'),
    seek('touch_1_139'),
    wait(2),
    drag('balloon', 'touch_1_139'),
    wait(1.5),
    seek('touch_1_39'),
    swipe('move_1_40', -60, 0),
    wait(2),
    drag('maths', 'move_1_40'),
    wait(1.5),
    ...bare(40, -60, 0),
    swipe('move_1_41', -60, 0),
    wait(2),
    drag('crisps', 'move_1_41'),
    wait(1.5),
    ...bare(41, -60, 0),
    ...bare(42, 0, -60),
  ],
} satisfies Solution;
