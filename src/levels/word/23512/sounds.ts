import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f23512', {
  1: 'hammer',
  2: 'key',
  3: 'cat',
  4: 'cry',
  5: 'creak',
  6: 'laugh@1.3',
  7: 'steps',
  8: 'tick',
  9: 'hmm',
  10: 'engine',
  11: 'yawn',
});
