/*
 * Gives each of the level's eleven numbered sounds a named recipe.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f23512', {
  1: 'hammer',
  2: 'key',
  3: 'cat',
  4: 'steps',
  5: 'creak',
  6: 'engine',
  7: 'cry',
  8: 'laugh@1.3',
  9: 'tick',
  10: 'hmm',
  11: 'yawn',
});
