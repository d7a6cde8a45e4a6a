import { pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** Where there is no light ahead, any lamp will do, one thinks. */
const idea = [pull('42', 'page0', 'list1', [0, -60]), wait(2)];

export default { win: [...idea, ...pagedSolution(34).win] };
