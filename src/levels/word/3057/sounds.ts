/*
 * Binds the level's sound names to recipes; both laughs share one.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f3057', {
  light: 'zap',
  fire: 'fire',
  manLaugh: 'laugh@0.8',
  girlLaugh: 'laugh@1.2',
  boom: 'boom',
  bgm: 'mood:lively',
});
