import { swipe } from '../../../common/contract.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(24, { bare: [swipe('shoes', 0, -90)] });
