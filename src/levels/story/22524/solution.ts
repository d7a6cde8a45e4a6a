/*
 * Plays the level in an order that its rules dictate: move_1 and the mess are tried before
 * touch_16 and again after it, since both need the drill that touch_16 sets.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

const found = (id: number) => seek(`touch_${id}`);

/**
 * touch_7 has to come before the last drag, because finding it is what shows the cloth.
 */
export default {
  win: [
    seek('move_1', [swipe('move_1', 0, 70)]),
    wait(2),
    seek('mess'),
    wait(2),
    seek('move_3', [swipe('move_3', 0, 70)]),
    wait(0.3),
    found(3),
    wait(0.3),
    tap('touch_3_big'),
    wait(2.6),
    found(4),
    seek('medal', [swipe('medal', 50, 0)]),
    wait(0.4),
    found(5),
    seek('touch_16'),
    seek('mess'),
    wait(0.3),
    found(2),
    found(6),
    seek('move_1', [swipe('move_1', 0, 70)]),
    wait(0.3),
    found(1),
    found(7),
    drag('move_8', 'boy'),
    wait(0.3),
    found(8),
    found(9),
    wait(2),
    seek('touch_9', [swipe('touch_9', 0, 70)]),
    wait(2),
    found(10),
    wait(2),
    drag('cloth', 'touch_10'),
  ],
} satisfies Solution;
