/*
 * Registers the level's sounds: steps for seat, a snowy mood for bgm.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30012', { seat: 'steps', bgm: 'mood:snowy' });
