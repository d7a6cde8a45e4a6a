/*
 * Assigns kit sounds to the level's cues and its background music.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30006', { rope: 'swipe', taken: 'pick', bad: 'splash', bgm: 'mood:wet' });
