/*
 * Hands the texts, places and wrong seats to rankSolution.
 */
import { rankSolution } from '../../../common/drag/stripSolution.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankSolution(texts, level.places, 'places', level.sits);
