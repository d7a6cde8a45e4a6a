import { drag, type Move, type Solution, wait } from '../../../common/contract.ts';
import { seek, seekAll } from '../../../common/level/moves.ts';

const crack = (id: number): Move[] => [seek('hammer', [drag('hammer', `ice${id}`)]), wait(0.4), ...seekAll(id)];

export default {
  win: [
    seek('door'),
    wait(0.4),
    ...seekAll(4, 5, 6, 7, 8, 12, 11),
    seek('cabbage'),
    wait(0.3),
    ...seekAll(9),
    seek('melon'),
    wait(0.3),
    ...seekAll(3),
    ...[1, 2, 10].flatMap(crack),
  ],
} satisfies Solution;
