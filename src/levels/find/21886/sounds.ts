/*
 * Names the tune that the rules start and stop as `music`.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f21886', { music: 'cancan', bgm: 'mood:sly' });
