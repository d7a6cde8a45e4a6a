import { type Solution, swipe, tap } from '../../../common/contract.ts';

const found = (...ids: number[]) => ids.map((id) => tap(`${id}_touchShowNode`));
/** Moves the picture: the sides of the room are beyond the screen's edges. */
const pan = (x: number) => swipe('imgParentNode', x, 0, 0.3);

export default {
  win: [
    ...found(3, 4, 5, 6),
    swipe('101_touchShowNode', 130, 0, 0.4),
    ...found(8, 9, 10, 11, 13),
    pan(175),
    ...found(12),
    pan(-350),
    ...found(7, 14),
  ],
} satisfies Solution;
