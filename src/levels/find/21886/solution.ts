/*
 * Plays the level once in an order its rules accept: the window is covered before 10 and 11, and
 * the radio is on before 5 is taken.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

/**
 * `times` serves finds that open in stages: 7 takes three taps, 8 and 9 two.
 */
const found = (id: number, times = 1) => tap(`${id}_touchShowNode`, { times });

/**
 * The swipe of -70 goes down and clears the 50 its rule asks for. The first tap on 5 only twangs,
 * as there is no song yet.
 */
export default {
  win: [
    found(1),
    found(2),
    wait(0.3),
    tap('img_phone'),
    wait(0.8),
    swipe('101_touchShowNode', 0, -70, 0.3),
    found(3),
    drag('cloth', 'window'),
    drag('cup', 'xuKe'),
    found(7, 3),
    found(8, 2),
    found(9, 2),
    found(10),
    found(11),
    found(6),
    found(5),
    wait(1),
    found(12),
    wait(0.5),
    found(5),
    wait(0.5),
    drag('sock', '12_touchShowNode'),
  ],
} satisfies Solution;
