/*
 * Gives the level's click, hecheng and bgm their sound recipes.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22758', { click: 'pick', hecheng: 'merge', bgm: 'mood:lively' });
