/*
 * Ties this level's sound names to shared recipes, under 'f30014'.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30014', { take: 'page', stick: 'snap', bgm: 'mood:snowy' });
