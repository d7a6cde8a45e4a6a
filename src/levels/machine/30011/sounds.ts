/*
 * Gives arrivals a doorbell and the level its sly music.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30011', { arrive: 'doorbell@1.2', bgm: 'mood:sly' });
