/*
 * Assigns the level's sounds by key; pop and burst share one recipe.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30008', { pop: 'pop', lift: 'rise', burst: 'pop', bgm: 'tune:tinker' });
