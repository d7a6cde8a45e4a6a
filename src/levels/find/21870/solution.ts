/*
 * Plays the room to its end, drawing the curtain before 8 and opening the closet before 14 and 9.
 */
import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const found = (...ids: number[]) => ids.map((id) => tap(`${id}_touchShowNode`));

export default {
  win: [
    ...found(3, 4, 10, 11, 12),
    swipe('101_touchShowNode', 130, 0, 0.4),
    ...found(8, 5, 6, 7, 13),
    tap('closet'),
    wait(0.5),
    ...found(14),
    wait(2),
    ...found(9),
  ],
} satisfies Solution;
