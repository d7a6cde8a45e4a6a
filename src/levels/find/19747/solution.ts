import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(2, 4, 5, 6, 8, 9),
    seek('11_touchShowNode'),
    wait(1),
    ...seekAll(3),
    wait(1),
    seek('zongzi', [drag('zongzi', 'pup')]),
    wait(1),
    ...seekAll(10),
    wait(1),
    seek('socks', [drag('socks', '7_touchShowNode')]),
    wait(1),
    seek('1_touchShowNode'),
    wait(1),
    seek('san'),
    wait(1),
    seek('san', [drag('san', 'cicada')]),
    wait(1),
    ...seekAll(1, 12),
  ],
} satisfies Solution;
