import { radicalSolution } from '../../../common/machine/radicalSolution.ts';

export default radicalSolution(12, 0.4, 2600);
