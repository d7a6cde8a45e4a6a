import { type Solution, swipe, tap } from '../../../common/contract.ts';

const found = (...ids: number[]) => ids.map((id) => tap(`${id}_touchShowNode`));

export default {
  win: [
    ...found(3, 4, 5, 6, 7),
    swipe('101_touchShowNode', 130, 0, 0.4),
    ...found(8, 9, 10, 11, 13, 14),
    swipe('imgParentNode', 120, 0, 0.3),
    ...found(12),
  ],
} satisfies Solution;
