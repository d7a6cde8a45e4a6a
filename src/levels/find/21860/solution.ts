import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

const lift = (cover: string) => [seek(cover), wait(0.5)];

export default {
  win: [
    ...seekAll(2, 3, 4, 6, 8),
    seek('can', [drag('can', 'chief')]),
    wait(0.5),
    ...lift('13_touchShowNodelong'),
    ...seekAll(9),
    ...lift('14_touchShowNodelong'),
    ...seekAll(1),
    ...lift('eyeNode'),
    ...seekAll(5),
    ...lift('15_touchShowNodelong'),
    ...seekAll(10),
  ],
} satisfies Solution;
