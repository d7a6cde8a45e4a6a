/*
 * Ties cues to recipes, some with a number after an @.
 */
import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30003', {
  swarm: 'swoosh@0.7',
  settled: 'drop@1.3',
  reached: 'snap@1.3',
  gone: 'toggle@0.7',
  bgm: 'mood:eerie',
});
