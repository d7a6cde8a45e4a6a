/*
 * Maps this level's sound names to recipes from the kit.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f21795', {
  5: 'last5',
  8: 'hammer',
  9: 'cut',
  10: 'zap',
  21: 'fall',
  boomBefore: 'alarm',
  boom: 'boom',
  bgm: 'mood:sly',
});
