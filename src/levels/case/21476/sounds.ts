/*
 * Gives the level its music, under the pictures' key `f21476`.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f21476', { bgm: 'mood:sly' });
