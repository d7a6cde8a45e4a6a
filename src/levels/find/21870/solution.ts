import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const found = (...ids: number[]) => ids.map((id) => tap(`${id}_touchShowNode`));

export default {
  win: [
    tap('slipper'),
    wait(0.6),
    drag('slipper', 'yanLi'),
    wait(0.6),
    drag('pants', 'chengNuo'),
    wait(0.6),
    tap('paper'),
    wait(0.6),
    ...found(3, 10, 12),
    swipe('101_touchShowNode', 130, 0, 0.4),
    ...found(8, 5, 6, 7, 13),
    tap('closet'),
    wait(0.5),
    ...found(14),
    wait(2),
    ...found(9),
  ],
} satisfies Solution;
