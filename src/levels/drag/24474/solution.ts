import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

export default {
  win: [
    wait(12),
    swipe('frame', -90, 0),
    wait(0.6),
    drag('token1', 'area_1'),
    wait(2),
    tap('lid'),
    wait(0.6),
    drag('token2', 'area_2'),
    wait(2),
    swipe('quilt', -90, 0),
    wait(3),
    drag('token3', 'area_3'),
  ],
} satisfies Solution;
