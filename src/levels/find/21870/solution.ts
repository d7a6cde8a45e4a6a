import { type Solution, swipe, tap } from '../../../common/contract.ts';

const found = (...ids: number[]) => ids.map((id) => tap(`${id}_touchShowNode`));
/** Moves the picture: the sides of the room are beyond the screen's edges. */
const pan = (x: number) => swipe('imgParentNode', x, 0, 0.3);

export default {
  win: [
    pan(175),
    ...found(3, 4, 10, 11, 12),
    swipe('101_touchShowNode', 130, 0, 0.4),
    ...found(8),
    pan(-350),
    ...found(5, 6, 7, 9, 13, 14),
  ],
} satisfies Solution;
