/*
 * Hands on the solution that radicalSolution makes from 20.
 */
import { radicalSolution } from '../../../common/machine/radicalSolution.ts';

export default radicalSolution(20);
