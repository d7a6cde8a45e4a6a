/*
 * Names the level's sounds under f22705, the key of its pictures.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22705', { tile: 'drop', merge: 'merge', bgm: 'mood:sly' });
