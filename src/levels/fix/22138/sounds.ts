/*
 * Builds this level's sounds under `f22138` from two kit recipes.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22138', { bz: 'swoosh', gx: 'magic' });
