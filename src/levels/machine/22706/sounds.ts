/*
 * Names the tile, merge and background sounds of this level.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22706', { tile: 'drop', merge: 'merge', bgm: 'mood:morning' });
