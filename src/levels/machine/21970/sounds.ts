/*
 * Ties the screw board's sound names and its music to recipes.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f21970', { lift: 'pick', nail: 'hammer', fall: 'bonk', key: 'unlock', bgm: 'mood:homely' });
