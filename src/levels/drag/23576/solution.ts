import { drag, type Solution, wait } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';
import level from './index.ts';

export default { win: [drag('token12', 'area_16'), wait(0.5), ...spend(...level.asks)] } satisfies Solution;
