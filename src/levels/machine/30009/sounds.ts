/*
 * Gives the level's events their sounds, and night its music.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30009', { reached: 'click', pull: 'swoosh', noise: 'crack', pounce: 'cat', bgm: 'mood:night' });
