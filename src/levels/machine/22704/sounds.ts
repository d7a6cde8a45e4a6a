/*
 * Names the level's sounds under f22704, the key of its pictures.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22704', { tile: 'knock', merge: 'merge', bgm: 'mood:eerie' });
