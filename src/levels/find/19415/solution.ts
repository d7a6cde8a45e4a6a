import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

export default {
  win: [
    ...seekAll(1, 2, 4, 5, 6, 7, 8, 9, 12),
    seek('shudui', [drag('shudui', 'shudui', { at: [230, 90] })]),
    wait(0.5),
    ...seekAll(3),
    seek('tizi', [drag('tizi', 'tizi', { at: [-190, 160] })]),
    wait(0.5),
    ...seekAll(10),
    seek('diqiu', [drag('diqiu', 'diqiu', { at: [-190, 100] })]),
    wait(0.5),
    ...seekAll(11),
  ],
} satisfies Solution;
