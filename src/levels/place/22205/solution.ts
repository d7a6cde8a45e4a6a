import { pagedSolution } from '../../../common/place/pagedSolution.ts';

export default pagedSolution(25);
