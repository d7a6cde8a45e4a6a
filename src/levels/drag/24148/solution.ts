import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

export default {
  win: [
    wait(14),
    drag('token10', 'area_1'),
    wait(1),
    ...spend(2, 7, 1, 10, 3, 4, 5, 6, 8, 9),
    wait(1),
    tap('new_7'),
    wait(2),
    tap('new_3'),
    wait(7),
    drag('gift', 'bride'),
    wait(8),
    tap('new_10'),
  ],
} satisfies Solution;
