import { swipe } from '../../../common/contract.ts';
import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(24, { haha: [swipe('hahaNode', 0, 110)] });
