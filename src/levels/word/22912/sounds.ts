/*
 * Names two sounds; index.ts plays zhazheng whenever the cat leans.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f22912', { zhazheng: 'boing+pop', bgm: 'mood:lively' });
