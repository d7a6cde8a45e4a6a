import { drag } from '../../../common/level/moves.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(38, { seen: [drag('img_73', '43')] });
