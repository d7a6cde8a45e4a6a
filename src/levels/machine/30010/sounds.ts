/*
 * Ties each cue of the level to a sound recipe.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30010', {
  take: 'pick',
  put: 'drop',
  pour: 'pour',
  cork: 'pop',
  startle: 'boing',
  sponge: 'splash',
  bgm: 'mood:merry',
});
