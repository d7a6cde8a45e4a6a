/*
 * Ties this level's sound names to shared recipes, under 'f30013'.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30013', { bowl: 'drop', eaten: 'eat', bgm: 'mood:homely' });
