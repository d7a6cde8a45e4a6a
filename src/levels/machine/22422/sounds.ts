/*
 * Gives this level its sounds for picking, merging and background music.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22422', { touch: 'pick', hecheng: 'merge', bgm: 'mood:busy' });
