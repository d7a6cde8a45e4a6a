/*
 * Sets the music of this level, a busy mood.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22119', { bgm: 'mood:busy' });
