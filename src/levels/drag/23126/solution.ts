/*
 * Builds the solution from the level's texts alone, through stripSolution.
 */
import { stripSolution } from '../../../common/drag/stripSolution.ts';
import texts from './texts.ts';

export default stripSolution(texts);
