import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seek, seekAll } from '../../../common/level/moves.ts';

const dig = (id: number) => [drag('shovel', `di${id}`), wait(1.3), seek(`${id}_touchShowNode`)];

export default {
  win: [
    ...[1, 2, 4, 6].flatMap(dig),
    ...seekAll(3, 8, 11, 9),
    seek('di7', []),
    ...dig(7),
    ...seekAll(5),
    seek('di12', []),
    seek('shovel', dig(12)),
    ...seekAll(10),
  ],
} satisfies Solution;
