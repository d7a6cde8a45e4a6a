/*
 * Assigns the level's sounds by key; burst joins two recipes with a plus.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30007', { net: 'cloth', trot: 'steps', burst: 'pop+scream', duck: 'swoosh', bgm: 'mood:sly' });
