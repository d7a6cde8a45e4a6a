import { drag, type Solution, wait } from '../../../common/contract.ts';
import { seekAll } from '../../../common/find/findSolution.ts';
import { seek } from '../../../common/level/moves.ts';

const dig = (id: number) => [drag('shovel', `di${id}`), wait(1.3), seek(`${id}_touchShowNode`)];

export default { win: [...[1, 2, 4, 6, 7, 12].flatMap(dig), ...seekAll(3, 5, 11, 8, 10, 9)] } satisfies Solution;
