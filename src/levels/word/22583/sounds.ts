/*
 * Binds this level's three sound keys, with thunder for dalei.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22583', { dalei: 'thunder@1.5', right: 'right', error: 'error' });
