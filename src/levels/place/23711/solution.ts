import { drag, pull, wait } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

/** What she needs most, one thinks, are her glasses; or first of all a pillow. */
const idea = ['73', '51'].flatMap((id) => [pull(id, 'page0', 'list2', [0, -60]), wait(2)]);

export default { win: [...idea, ...pagedSolution(38, { seen: [drag('img_73', '43')] }).win] };
